namespace Brassmoor.Model;

/// <summary>How the stage presents itself.</summary>
public sealed partial class LevelState
{
    public string StageName =>
        IsEndless ? Loc.S("Dideda") : HasCustomName ? Loc.S(config.levelName) : Loc.S("Stage %1", StageNumber);

    public bool HasCustomName => !string.IsNullOrEmpty(config.levelName);
    public string AnalyticsScreenName => $"stage_{id}";

    /// <summary>A new stage begins with a show, unless it races the clock: then the player starts it himself.</summary>
    public bool ShouldPlayLevelStartAnim => Status == StageStatus.Ready && !IsTimed;

    /// <summary>Later stages scroll into view.</summary>
    public bool ShouldDoLevelScroll => id > 4;
    public float StageScrollPositionStart => zone.LevelsScrollBottomToTop ? 0 : 1;
    public float StageScrollPositionEnd => zone.LevelsScrollBottomToTop ? 1 : 0;

    /// <summary>Who races the player: the name of a picture of the world's enemies, or of a character.</summary>
    public string Enemy => !string.IsNullOrEmpty(config.enemyImage) ? config.enemyImage : world.EnemyOf(zone);
}
