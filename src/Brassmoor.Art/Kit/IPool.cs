using Brassmoor.Engine;

namespace Brassmoor.Art;

/// <summary>What can be said of every pool.</summary>
public interface IPool
{
    IEnumerable<Node> Taken { get; }

    void ReturnAll();
}
