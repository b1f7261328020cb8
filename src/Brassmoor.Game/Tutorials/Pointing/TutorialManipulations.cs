using Brassmoor.Engine;

namespace Brassmoor.Game;

/// <summary>What a task has changed on the screen, so that nothing of it stays behind.</summary>
public sealed class TutorialManipulations
{
    const int FirstOffset = 2;

    readonly Dictionary<Node, Lift> lifts = [];
    readonly Dictionary<(Node Node, object Kind), Action> undoings = [];
    int nextSortingOrderOffset = FirstOffset;

    sealed class Lift(int? before, ScrollView? list)
    {
        /// <summary>What it lies in stands still, or the player could drag it out of his sight.</summary>
        public readonly ScrollView? List = list;

        /// <summary>The layer that the node has on its own.</summary>
        public int? Before = before;

        public SortingOrderPosition Position;
        public int Offset;

        public int Layer => (int)Position + Offset;
    }

    /// <summary>Lifts something, moves it to another height, or puts it back. What is lifted later lies higher.</summary>
    public void PlaceGameObject(Node node, SortingOrderPosition position, bool forceToTop = false)
    {
        var lift = lifts.GetValueOrDefault(node);
        if (position == (lift?.Position ?? SortingOrderPosition.Default))
            return;
        if (position == SortingOrderPosition.Default)
        {
            lifts.Remove(node);
            PutBack(node, lift!);
            return;
        }
        if (lift == null)
            lifts[node] = lift = new(node.Layer, node.Nearest<ScrollView>()) { Offset = TakeOffset() };
        else if (forceToTop)
            lift.Offset = TakeOffset();
        lift.Position = position;
        node.Layer = lift.Layer;
        lift.List?.IsFixed = true;
    }

    /// <summary>Keeps what is lifted where it is, although its owner has moved it meanwhile.</summary>
    public void Hold()
    {
        foreach (var (node, lift) in lifts)
        {
            lift.List?.IsFixed = true;
            if (node.Layer == lift.Layer)
                continue;
            (lift.Before, node.Layer) = (node.Layer, lift.Layer);
        }
    }

    /// <summary>Changes something else about a node, once.</summary>
    /// <param name="kind">What: the same is not done twice.</param>
    /// <param name="change">Does it, and tells how to undo it.</param>
    public void Change(Node node, object kind, Func<Action> change)
    {
        if (!undoings.ContainsKey((node, kind)))
            undoings[(node, kind)] = change();
    }

    public void Undo(Node node, object kind)
    {
        if (undoings.Remove((node, kind), out var undo))
            undo();
    }

    public void Cleanup()
    {
        foreach (var undo in undoings.Values)
            undo();
        undoings.Clear();
        foreach (var (node, lift) in lifts)
            PutBack(node, lift);
        lifts.Clear();
        nextSortingOrderOffset = FirstOffset;
    }

    static void PutBack(Node node, Lift lift)
    {
        node.Layer = lift.Before;
        lift.List?.IsFixed = false;
    }

    int TakeOffset()
    {
        var offset = nextSortingOrderOffset;
        nextSortingOrderOffset += 2;
        return offset;
    }
}
