using Brassmoor.Engine;
using Brassmoor.Model;

namespace Brassmoor.Game;

/// <summary>
/// Widgets of one kind that come and go often: they are built once and used again. A taken one stands as it was built, under
/// its new parent; what else it must do, it does in Enabled and Disabled.
/// </summary>
/// <param name="count">How many the first take builds.</param>
public sealed class Pool<T>(int count = 1) : IPool where T : Node, new()
{
    readonly Stack<T> free = [];
    readonly HashSet<T> taken = [];
    Pose built;

    public IReadOnlyCollection<T> Taken => taken;

    IEnumerable<Node> IPool.Taken => taken;

    /// <summary>Walks through the taken ones without leaving garbage.</summary>
    public HashSet<T>.Enumerator GetEnumerator() => taken.GetEnumerator();

    /// <summary>Takes one and puts it on top of the parent's other children.</summary>
    public T Get(Node parent)
    {
        if (free.Count == 0)
            Grow();
        var node = free.Pop();
        taken.Add(node);
        node.Pose = built;
        node.IsActive = true;
        parent.Add(node);
        return node;
    }

    /// <summary>Takes it off the screen and keeps it for the next time. One that was not taken is left alone, and reported.</summary>
    public void Return(T node)
    {
        if (!taken.Remove(node))
        {
            Logger.Report("Attempted to return an inactive pooled object", $"Type: {typeof(T).Name}, path: {node.Path}");
            return;
        }
        (node as IPooled)?.HandleReturn();
        node.Remove();
        free.Push(node);
    }

    /// <summary>Takes all of them back, whatever they are doing.</summary>
    public void ReturnAll()
    {
        while (taken.Count > 0)
            Return(taken.First());
    }

    /// <summary>By half of those that are in use: a burst seldom grows the pool twice.</summary>
    void Grow()
    {
        for (var i = Math.Max(1, taken.Count == 0 ? count : taken.Count / 2); i > 0; i--)
        {
            var node = new T();
            built = node.Pose;
            free.Push(node);
        }
    }
}

/// <summary>A pooled widget that has something to end when it is taken back, on the screen or not.</summary>
public interface IPooled
{
    void HandleReturn();
}
