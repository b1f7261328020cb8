namespace Brassmoor.Tests.Persistence;

/// <summary>A folder that is gone after the test.</summary>
public sealed class TemporaryFolder : IDisposable
{
    public readonly string FullPath = Directory.CreateTempSubdirectory("brassmoor-").FullName;

    public string this[string name] => Path.GetFullPath(name, FullPath);

    /// <summary>A server that still answers in the background may write a last file meanwhile.</summary>
    public void Dispose() => SpinWait.SpinUntil(TryDelete, TimeSpan.FromSeconds(5));

    bool TryDelete()
    {
        try
        {
            Directory.Delete(FullPath, recursive: true);
            return true;
        }
        catch (IOException)
        {
            return false;
        }
    }
}
