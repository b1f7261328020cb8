using System.Globalization;
using System.Net.NetworkInformation;
using Brassmoor.Model;

namespace Brassmoor.Game;

public sealed partial class GameScript
{
    const string Line = "------------------------";

    /// <summary>The number of this build as players read it.</summary>
    public static string Version => $"{GameState.clientVersion / 10000}.{GameState.clientVersion / 100 % 100}.{GameState.clientVersion % 100}";

    string Machine => $"ID: {Game.Player.UserGuid}\nDevice: {Game.Surroundings.Device.Model}\nOS: {Game.Surroundings.Device.OperatingSystem}";

    /// <summary>
    /// What a helper asks first: the unsafe edges of the screen, the network, the talk with the server, the clock, and how long
    /// the game runs.
    /// </summary>
    internal string Status => string.Create(CultureInfo.InvariantCulture,
        $"0, 0, {NetworkInterface.GetIsNetworkAvailable()}, {(int)Game.Server.connection.step}, {Game.ZvTime.IsClockTrustable}, "
            + $"{Math.Round(Game.ZvTime.ActiveSecondsSinceLastPing, 1)}, {Math.Round(Screen!.Time, 1)}, {(int)Game.Server.ConnectionStatus}");

    /// <summary>Opens a page or a mail outside the game. Where nothing can open it, the player reads the address.</summary>
    /// <param name="address">What he reads, where the link holds more than that.</param>
    public void OpenLink(string link, string? address = null)
    {
        if (!Screen!.OpenLink(link))
            GUI.ActivateOkDialog(GenericDialogOkType.CannotOpen(address ?? link));
    }

    /// <summary>Opens a page of the makers, such as "/privacy/"; "" is the first one.</summary>
    public void OpenWebsite(string page = "") => OpenLink(Game.Surroundings.Settings.website + page);

    /// <summary>Opens the page on which the game can be rated, and asks no more until there is another version.</summary>
    public void RateGame()
    {
        Game.Player.HandleRated();
        Map.Gadgets.RateUs.UpdateRateNotificationState();
        OpenWebsite();
    }

    public void SendSupportEmail() => SendEmail($"{Env.productName} Support v{Version}");

    public void SendFeedbackEmail() => SendEmail($"{Env.productName} Feedback v{Version}");

    public void SendEndOfGameEmail() => SendEmail($"I finished {Env.productName} v{Version}!");

    /// <summary>Opens a mail to the makers that names the player and his machine.</summary>
    /// <param name="greeting">Stands above the room for what he has to say.</param>
    public void SendEmail(string subject, string greeting = "")
    {
        var body = $"{greeting}\n\n\n{Line}\n{Machine}\nStatus: {Status}";
        var address = Game.Surroundings.Settings.feedbackEmail;
        OpenLink($"mailto:{address}?subject={Uri.EscapeDataString(subject)}&body={Uri.EscapeDataString(body)}", address);
    }
}
