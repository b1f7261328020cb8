using System.Globalization;
using Brassmoor.Desktop;
using Brassmoor.Engine;
using Brassmoor.Game;
using Brassmoor.Model;

CultureInfo.DefaultThreadCurrentCulture = CultureInfo.CurrentCulture = CultureInfo.InvariantCulture;
if (CommandLine.Read(args) is not { } line)
{
    Console.Error.WriteLine(CommandLine.Usage);
    return 2;
}
if (line.Serves)
{
    ThisMachine.Serve(line.Folder, line.Port, PlayerOptions.Read(line.Folder));
    return 0;
}
var faults = new Faults();
if (line.Offscreen) PlayOffscreen();
else if (!PlayInWindow()) return 1;
faults.Collect();
return faults.Any ? 1 : 0;

void PlayOffscreen()
{
    var shot = new Shot(line.Width, line.Height, line.Seconds) { Taps = line.Taps };
    var game = new LaunchScript(() => GameState.Load(new() { Content = ContentFolder.Shipped }));
    if (line.Shot != null) shot.Save(game, line.Shot, faults.Report);
    else shot.Take(game, faults.Report).Dispose();
}

bool PlayInWindow()
{
    var options = PlayerOptions.Read(line.Folder);
    var surroundings = ThisMachine.Open(line.Folder, options);
    try
    {
        using var window = new Window("Brassmoor", options.Window, line.Drawing ?? options.Drawing);
        var screen = new Screen(faults.Report);
        screen.Pictures.UsesWorkers = true;
        GameState? game = null;
        screen.Root.Add(new LaunchScript(() => game = GameState.Load(surroundings)));
        using var sound = screen.Sound;
        sound.Open();
        window.Play(screen);
        game?.CampaignDataService.PerformSave(forceFocus: true);
        game?.CampaignDataService.FinishWriting();
        options.Window = window.Place;
        options.Write(line.Folder);
        return true;
    }
    catch (NoDisplayException e)
    {
        Console.Error.WriteLine(e.Message);
        return false;
    }
}
