namespace Brassmoor.Engine;

/// <summary>Rendered sound: 16-bit samples, left and right in turn, 44100 pairs a second.</summary>
public sealed class Clip(string name, short[] samples)
{
    public const int Rate = 44100;

    public string Name => name;
    public short[] Samples => samples;

    /// <summary>Length in pairs of samples.</summary>
    public int Length => samples.Length / 2;

    /// <summary>Length in seconds.</summary>
    public double Seconds => (double)Length / Rate;
}
