using System.Globalization;
using Brassmoor.Preview;

CultureInfo.DefaultThreadCurrentCulture = CultureInfo.CurrentCulture = CultureInfo.InvariantCulture;
const string Usage = """
    list                          the names of the pages
    shot PAGE FILE.png            draws one
    shots FOLDER                  draws all
      --size 540x960  --at SECONDS  --lang fr
    """;
return args switch
{
    ["list", ..] => List(),
    ["shot", var page, var file, .. var options] => Save([page], _ => file, options),
    ["shots", var folder, .. var options] => Save(Pages.All.Keys, page => Path.Combine(folder, page + ".png"), options),
    _ => Explain(),
};

static int List()
{
    foreach (var name in Pages.All.Keys) Console.WriteLine(name);
    return 0;
}

static int Save(IEnumerable<string> pages, Func<string, string> fileOf, string[] options)
{
    var shot = ReadOptions(options);
    foreach (var name in pages)
    {
        if (!Pages.All.TryGetValue(name, out var open))
        {
            Console.Error.WriteLine($"There is no page {name}; `list` names them all.");
            return 1;
        }
        var file = fileOf(name);
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(file))!);
        shot.Save(open(), file);
    }
    return 0;
}

static Shot ReadOptions(string[] options)
{
    var shot = new Shot();
    for (var i = 0; i + 1 < options.Length; i += 2)
        shot = options[i] switch
        {
            "--size" when options[i + 1].Split('x') is [var width, var height] => shot with { Width = int.Parse(width), Height = int.Parse(height) },
            "--at" => shot with { Seconds = float.Parse(options[i + 1]) },
            _ => throw new ArgumentException($"Unknown option {options[i]}"),
        };
    return shot;
}

static int Explain()
{
    Console.Error.WriteLine(Usage);
    return 2;
}
