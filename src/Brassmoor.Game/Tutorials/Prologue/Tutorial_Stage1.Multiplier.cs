using Brassmoor.Engine;
using Brassmoor.Model;

namespace Brassmoor.Game;

/// <summary>The row of dots, and what happens when it is full.</summary>
sealed partial class Tutorial_Stage1
{
    /// <summary>It is the same row that lights up in two ways.</summary>
    const string Wave = "wave", Flash = "flash";

    void ExplainMultiplier()
    {
        var missing = DarkScienceState.LevelUpsForMultiplier - DarkScienceState.currentLevel;
        if (missing < 1)
            NextStep(); // he has seen it happen
        else if (missing > 1 || DisplayCoins < DarkScienceState.LevelUpCost)
            Town.Tutorials.DisableTutorialMode();
        else if (Task.blockStep == 0)
            ShowRow();
        else
            ShowLastDot();
    }

    void ShowRow()
    {
        var pips = DarkScienceShop.Pips;
        Town.Tutorials.EnableTutorialMode();
        Lift(DarkScienceShop);
        StartArrow(pips[^2], fromBelow: true);
        Light(Wave, pips.Wave);
        Tell(Loc.S("Each level up also fills a <color=!highlight>dot.</color>"), "Ok", NarratorPosition.TopMiddle, "Viz");
    }

    void ShowLastDot()
    {
        var pips = DarkScienceShop.Pips;
        EndArrow(pips[^2]);
        Manipulations.Undo(pips, Wave);
        StartArrow(pips[^1], fromBelow: true);
        Light(Flash, pips.Flash);
        AskFor(DarkScienceShop.ButtonLevelUp, "VizExcited",
            Loc.S("Fill the dots and the multiplier for <color=!coins>%1x coin income!</color>", (long)DarkScienceState.LevelUpMultiplier));
    }

    /// <summary>Plays again and again, until the lesson has no more use for it.</summary>
    void Light(string kind, Func<Sequence> show) => Manipulations.Change(DarkScienceShop.Pips, kind, () =>
    {
        var light = Town.Motion.Play(show());
        light.LoopInfinitely();
        return () => light.EndLooping(immediate: true);
    });
}
