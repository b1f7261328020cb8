namespace Brassmoor.Engine;

/// <summary>What draws the picture of a window.</summary>
public enum Drawing
{
    /// <summary>OpenGL where a graphics card speaks it, else the processor.</summary>
    Automatic,
    OpenGl,
    Processor,
}
