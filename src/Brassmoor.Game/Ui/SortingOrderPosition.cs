namespace Brassmoor.Game;

/// <summary>The height to which a lesson lifts something.</summary>
public enum SortingOrderPosition
{
    /// <summary>Where it belongs.</summary>
    Default = 0,

    /// <summary>It is seen, but does not answer.</summary>
    AboveDimmedMask = 10000,

    /// <summary>It is seen and answers.</summary>
    Tappable = 20000,

    AboveImageFlyouts = 31500,
}
