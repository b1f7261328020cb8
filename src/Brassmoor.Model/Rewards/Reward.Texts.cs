namespace Brassmoor.Model;

/// <summary>How a reward presents itself.</summary>
public abstract partial class Reward
{
    const char NoBreakSpace = '\u00A0';

    /// <summary>Its name, in its own colour if wanted.</summary>
    public abstract string GetName(bool withColor);

    public abstract string? GetDescription();

    public virtual string NameWithCount(bool withColor) => GetName(withColor);

    /// <summary>The short name on a store card.</summary>
    public virtual string NamePreview(bool withColor) => GetName(withColor);

    /// <summary>How much of it, such as "x 3" or "+25%".</summary>
    public virtual string CountString => "";

    /// <summary>In the list of what a stage gives.</summary>
    public virtual string StageCompletionRewardText => NameWithCount(true);

    /// <summary>In the list of upgrades and goals.</summary>
    public virtual string ClaimableString => NameWithCount(true);

    // What the dialog of a delivery says. Where there is nothing, it finds its own words.

    public virtual string? ClaimTitleString => null;

    public virtual string? ClaimNameString => GetName(true);

    public virtual string? ClaimLevelString => null;

    public virtual string? ClaimDescriptionString => GetDescription();

    public virtual string? ClaimButtonString => null;

    /// <summary>x 3</summary>
    protected static string Times(object count) => $"x{NoBreakSpace}{count}";
}
