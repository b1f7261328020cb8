namespace Brassmoor.Engine;

/// <summary>The part of a pool that does not depend on the type of its nodes.</summary>
public interface IPool
{
    IEnumerable<Node> Taken { get; }
    void ReturnAll();
}
