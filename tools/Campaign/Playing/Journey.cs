using Brassmoor.Model;

namespace Brassmoor.Campaign;

/// <summary>The way that a player goes: which game he plays, what comes next, and when he is done.</summary>
public abstract class Journey
{
    public abstract GameState Game { get; }

    public abstract bool IsDone { get; }

    /// <summary>Everybody stays for this, however long he usually does.</summary>
    public virtual bool IsCaptivating => false;

    /// <summary>The stage that he plays is taken from him.</summary>
    public virtual bool IsInterrupted => false;

    /// <summary>He comes to the game, or back to it.</summary>
    public virtual void Arrive()
    {
    }

    /// <summary>Goes to where the next stage waits.</summary>
    public abstract void GoOn();

    /// <summary>Time has passed.</summary>
    public virtual void LookBack()
    {
    }
}

/// <summary>Through both worlds of the campaign.</summary>
public class CampaignJourney(GameState game) : Journey
{
    public CampaignJourney(IContent content) : this(TownClock.NewGame(content))
    {
    }

    public override GameState Game => game;

    public override bool IsDone => Game.WorldManager.World2.IsFinishedWithSaga;
    public override bool IsCaptivating => Game.Outside.worldInFocus is World1 { FirstArea.HasEverBeatLastStage: false };

    public override void GoOn()
    {
        if (Game.Outside.worldInFocus is { StageToUnlock: null } here)
        {
            here.SwitchFocusFrom();
            Game.WorldManager.World2.SwitchFocusTo();
            Game.Step(0);
        }
    }
}
