using Brassmoor.Engine;
using Brassmoor.Model;

namespace Brassmoor.Game;

/// <summary>Scene after stage 165: the doctor gives up, and the lid over his portal opens.</summary>
sealed class After_Stage165_UnlockWorld3 : StoryScene
{
    const int LastStage = 165;

    public override bool ShouldDeactivate => HighestUnlockedStage > LastStage;

    public override bool HasSomethingToDo => Outside is { isMapInFocus: true, worldInFocus: World2 };

    protected override Action[] Lines =>
        [
            Do(Town.Map.ScrollToTop),
            Right("ZuzodidivShocked", "Impossible!"),
            Left("VizFrustrated", "You’re nothing but a thief..."),
            Left("ZudozB", "And you’re not even good at that!"),
            Left(
                "VizExcited",
                new(
                    "Sign here, <color=!boss>%1.</color> The <color=!robot>Robot rights</color> are mine.",
                    Game.WorldManager.World2.BossNameShort
                )
            ),
            Right("ZuzodidivShocked", "This is outrageous!"),
            Left("Viz", "Return what’s mine or we’ll have no choice but to..."),
            Right("ZuzodidivShocked", "Alright! I yield! I shall terminate my experiments."),
            Left("ZudozB", "Don’t ever show your face again!"),
            Left(
                "VizSkeptical",
                new("Now... where could <color=!boss>%1</color> have gone?", Game.WorldManager.World1.BossNameShort)
            ),
            Watch(() => Town.Map.Quake(Town.Map.View<World2Script>().OpenLab(6 * Beat.One))),
            Then(Right("ZudozB", "Oh boy...")),
            Left("VizExcited", "Here we go!"),
        ];
}
