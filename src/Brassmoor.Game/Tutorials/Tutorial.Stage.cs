using Brassmoor.Engine;
using Brassmoor.Model;

namespace Brassmoor.Game;

/// <summary>What lessons ask about the player and his stage.</summary>
abstract partial class Tutorial
{
    protected int HighestUnlockedStage => Game.Player.HighestUnlockedStageId;

    /// <summary>Whoever began in the prologue knows the first lessons.</summary>
    protected bool UsesPrologue => Game.WorldManager.World1.UsesPrologue;

    /// <summary>It has shown something already.</summary>
    protected bool HasBegun => (Task.tutorialStep, Task.blockStep) != (0, 0);

    protected double Coins => Outside.levelInFocus?.area.Coins ?? 0;

    protected bool IsPlayingStage(int stageId) => Outside is { worldInFocus: World1, levelInFocus: { } stage } && stage.id == stageId;

    protected bool IsPlayingPrologue(int stageId) => Outside is { worldInFocus: TutorialWorld, levelInFocus: { } stage } && stage.id == stageId;

    /// <summary>The card that says that a shop has just opened.</summary>
    protected Node? UnlockedCard => Town.Pools.ShopUnlockedFlyout.Taken.FirstOrDefault();

    protected ShopScript Shop(int index) => Town.Stage.Shops[index];
}
