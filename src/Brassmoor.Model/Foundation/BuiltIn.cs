namespace Brassmoor.Model;

/// <summary>The files that are part of the program itself: languages, settings, seeds.</summary>
public static class BuiltIn
{
    /// <summary>The text at a path such as "json/fr", or null when there is none.</summary>
    public static string? Text(string path)
    {
        using var stream = typeof(BuiltIn).Assembly.GetManifestResourceStream(path);
        return stream == null ? null : new StreamReader(stream).ReadToEnd();
    }
}
