namespace Brassmoor.Tests.Persistence;

/// <summary>A folder that is gone after the test.</summary>
public sealed class TemporaryFolder : IDisposable
{
    public readonly string FullPath = Directory.CreateTempSubdirectory("brassmoor-").FullName;

    public string this[string name] => Path.Combine(FullPath, name);

    public void Dispose() => Directory.Delete(FullPath, recursive: true);
}
