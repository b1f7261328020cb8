using Brassmoor.Engine;
using Brassmoor.Model;

namespace Brassmoor.Game;

/// <summary>The splash, and behind it the way from nothing to the first screen.</summary>
/// <param name="surroundings">What the game will stand on.</param>
/// <param name="client">What this machine knows already.</param>
public sealed class LaunchScript(Surroundings surroundings, ClientData client) : Node
{
    /// <summary>How long the splash stands: since the start, and since the player agreed.</summary>
    const float MinSplashTime = 2, MinSplashTimeAfterConsent = 1.5f;

    /// <summary>Hears what the game reports while it plays.</summary>
    public Action<string> Report = static _ => { };

    Screen? home;

    /// <summary>The game, once it is loaded. It is another one when another player has taken the place of the first.</summary>
    public GameScript? Town => home?.Owner as GameScript;

    protected override void Created()
    {
        home = Screen;
        Add(new Opening());
        Motion.Start(Launch());
    }

    IEnumerable<Func<bool>?> Launch()
    {
        yield return () => Screen!.FrameNumber > 1; // the splash is seen first
        surroundings.IsLanguageChosen = Loc.IsSupported(client.languageCode);
        // A game that cannot be saved is not loaded: it only says why.
        var loading = Load(surroundings.Storage is { canWriteData: false } ? surroundings.WithoutStorage() : surroundings);
        yield return () => loading.IsCompleted;
        var brokenSave = loading.Exception?.InnerException;
        if (brokenSave != null)
        {
            loading = Load(surroundings.WithoutStorage());
            yield return () => loading.IsCompleted;
            if (loading.IsFaulted)
                Add(new BrokenGame());
        }
        var town = new GameScript(loading.GetAwaiter().GetResult(), client) { Report = Report };
        Parent!.Add(town);
        if (brokenSave != null)
        {
            TellBrokenSave(town, brokenSave);
            yield break;
        }
        if (surroundings.Storage is { canWriteData: false } storage)
        {
            town.GUI.ActivateOkDialog(GenericDialogOkType.CannotPlay(storage.Trouble));
            yield break;
        }
        var splashEnds = MinSplashTime;
        if (!client.hasAcceptedTermsAndPrivacyPolicy)
        {
            town.GUI.Dialog<ConsentDialogScript>().ActivateDialog();
            yield return () => client.hasAcceptedTermsAndPrivacyPolicy;
            splashEnds = (float)Screen!.Time + MinSplashTimeAfterConsent;
        }
        yield return () => Screen!.Time >= splashEnds;
        town.CompleteLaunch();
        yield return () => town.GUI.BlockAllTouchesMask.Alpha >= 1;
        Remove();
    }

    Task<GameState> Load(Surroundings from)
    {
        var loading = new Task<GameState>(() =>
        {
            var game = GameState.Load(from);
            return game.WorldManager.World1.areas.Any() ? game : throw new InvalidDataException("The game's content is missing");
        });
        if (Screen!.Pictures.UsesWorkers)
            loading.Start(TaskScheduler.Default);
        else
            loading.RunSynchronously();
        return loading;
    }

    /// <summary>A game without saves comes up and the player's does not: he may report it, or begin anew.</summary>
    void TellBrokenSave(GameScript town, Exception fault)
    {
        (town.Game.Surroundings.Storage, town.Game.Surroundings.Http) = (surroundings.Storage, surroundings.Http);
        town.Game.Server.ReportException(fault.Message, fault.ToString());
        town.GUI.Dialog<TragicErrorDialogScript>().ActivateDialog(TragicErrorType.GameLoad);
    }
}
