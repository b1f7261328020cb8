using Brassmoor.Engine;

namespace Brassmoor.Desktop;

/// <summary>What was asked for when the game was started.</summary>
sealed class CommandLine
{
    public const string Usage = """
        Brassmoor plays in a window.
          --folder FOLDER     keeps the player's files there
          --drawing WAY       draws with opengl or on the processor
          --offscreen         plays without a window and without the player's files
            --seconds 5       for so long
            --shot FILE.png   and saves the last picture
          serve               answers as the game's server, for two games at once
            --port 8080       on this port
        """;

    public string Folder = Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData), "Brassmoor");
    public Drawing? Drawing;
    public bool Offscreen, Serves;
    public int Port;
    public float Seconds = 5;
    public string? Shot;

    /// <summary>Null when something in it cannot be understood.</summary>
    public static CommandLine? Read(IEnumerable<string> arguments)
    {
        var line = new CommandLine();
        using var words = arguments.GetEnumerator();
        while (words.MoveNext())
            if (!line.Take(words.Current, () => words.MoveNext() ? words.Current : null)) return null;
        return line;
    }

    bool Take(string option, Func<string?> value) => option switch
    {
        "--folder" => (Folder = value()!) != null,
        "--drawing" => (Drawing = Enum.TryParse<Drawing>(value(), ignoreCase: true, out var way) ? way : null) != null,
        "--offscreen" => Offscreen = true,
        "--seconds" => float.TryParse(value(), out Seconds) && Seconds >= 0,
        "serve" => Serves = true,
        "--port" => int.TryParse(value(), out Port),
        "--shot" => (Shot = value()) != null,
        _ => false,
    };
}
