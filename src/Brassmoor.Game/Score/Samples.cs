using System.Runtime.InteropServices;

namespace Brassmoor.Game;

/// <summary>Samples that are needed only until the band has played: too many to wait for the collector.</summary>
sealed unsafe class Samples(int length) : IDisposable
{
    readonly float* first = (float*)NativeMemory.AllocZeroed((nuint)length, sizeof(float));

    public Span<float> Span => new(first, length);

    public void Dispose() => NativeMemory.Free(first);
}
