using Brassmoor.Engine;
using Brassmoor.Model;

namespace Brassmoor.Game;

/// <summary>The gadgets that help in the world on the map, one below the other, and at times a question. What cannot be opened yet stays away.</summary>
public sealed class MapGadgets : Node
{
    const float Pitch = 246;

    public readonly MapGadgetButton VariableReward = new(SpriteManager.itemVariableReward);
    public readonly MapGadgetButton World1Coins = new(SpriteManager.world1CoinsReward[0]);

    public readonly RateUsScript RateUs = new();

    public MapGadgets()
    {
        Box = Box.UpperLeft(0, 0, 148, 2 * Pitch) with { AnchorMin = new(1, 1), AnchorMax = new(1, 1), Position = new(-188, -400) };
        Children = [VariableReward, World1Coins, RateUs];
        VariableReward.OnClick = () => this.Town.GUI.Dialog<VariableRewardDialogScript>().ActivateDialog(VariableReward);
        World1Coins.OnClick = () => this.Town.GUI.Dialog<World1CoinsDialogScript>().ActivateDialog(World1Coins);
    }

    /// <summary>How many things wait here for a player who is in this world.</summary>
    public int NumWaiting(World world)
    {
        var (toolbox, coins) = (world.Game.ItemVariableReward, world.Game.ItemWorld1Coins);
        return (VariableReward.OnClick == null ? 0 : toolbox.NumClaimable)
            + (World1Coins.OnClick != null && world is World1 && coins is { IsUnlocked: true, IsRunning: false } ? 1 : 0);
    }

    protected override void LateFrame(float seconds)
    {
        var game = this.Town.Game;
        var (toolbox, coins) = (game.ItemVariableReward, game.ItemWorld1Coins);
        if (Place(VariableReward, toolbox.IsUnlocked, 0))
            VariableReward.Show(toolbox.ProgressBarPercent, toolbox.TimeText, toolbox.NumClaimable);
        if (Place(World1Coins, coins.IsUnlocked && game.Outside.worldInFocus is World1, VariableReward.IsActive ? 1 : 0))
            World1Coins.Show(coins.ProgressBarPercent, coins.TimeText, coins.IsRunning ? 0 : 1);
        RateUs.Position.Y = -((VariableReward.IsActive ? 1 : 0) + (World1Coins.IsActive ? 1 : 0)) * Pitch;
    }

    /// <summary>True when it is there and wants to be brought up to date.</summary>
    static bool Place(MapGadgetButton button, bool isUnlocked, int place)
    {
        var isShown = isUnlocked && button.OnClick != null;
        if (isShown != button.IsActive)
            button.IsActive = isShown;
        button.Position.Y = -place * Pitch;
        return isShown && button.IsDue;
    }
}
