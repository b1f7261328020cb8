using Brassmoor.Engine;
using Brassmoor.Model;

namespace Brassmoor.Game;

/// <summary>
/// Scene after stage 85: the boss is beaten and flees. The clouds on the summit part and show the portal through which
/// he went.
/// </summary>
sealed class After_Stage85_UnlockWorld2 : StoryScene
{
    const int LastStage = 85;

    public override bool ShouldDeactivate => HighestUnlockedStage > LastStage;

    public override bool HasSomethingToDo => Outside is { isMapInFocus: true, worldInFocus: World1 };

    protected override Action[] Lines =>
        [
            Do(Town.Map.ScrollToTop),
            Right("ZudozB", "<color=!highlight>WOOOOO!</color>"),
            Right("VizExcited", "<color=!highlight>We win!</color> Get out of here!"),
            Left("VavudozodProud", "<color=!boss>Ugh!</color> We'll see about that..."),
            Watch(() => Town.Map.Quake(Town.Map.View<World1Script>().PartClouds(6 * Beat.One))),
            Then(
                Right(
                    "VizSkeptical",
                    new(
                        "<color=!highlight>%1 escaped... into a</color> <color=!legendary>portal?!?!</color>",
                        Game.WorldManager.World1.BossNameShort
                    )
                )
            ),
            Left("Vaza", "<color=!robot>***Detecting***</color>\nUnusual energy nearby."),
            Right(
                "Viz",
                new(
                    "Thanks <color=!robot>%1...</color> <color=!highlight>Let's see where it goes!</color>",
                    SettingsConfig.RobotName(Game)
                )
            ),
            Left("ZudozB", "<color=!highlight>Yeaaah!</color> Let's go get 'em good!"),
            Left("MotivationalSpeaker", "<color=!speed>YOU CAN DO IT!!!</color>"),
            Right("VizSurprised", "You can <color=!highlight>talk?!?!</color>"),
        ];
}
