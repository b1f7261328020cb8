namespace Brassmoor.Model;

/// <summary>The player comes and goes.</summary>
public sealed partial class EventWorld
{
    public override void SwitchFocusTo()
    {
        base.SwitchFocusTo();
        isPaused = !Game.Server.IsConnected || !FeatureWindow.IsRunInProgress || FeatureWindow.HasRunEnded;
        if (!Game.TutorialManager.AnyActive(FlowTaskKind.TimedWorldEnder))
            Game.TutorialManager.Activate(new TimedWorldEnder(this));
    }

    /// <summary>Its lab works on, as long as the player takes part.</summary>
    public override void SwitchFocusFrom()
    {
        var wasPaused = isPaused;
        base.SwitchFocusFrom();
        isPaused = wasPaused;
    }
}
