using Brassmoor.Engine;
using Brassmoor.Model;

namespace Brassmoor.Game;

/// <summary>A movement that is repeated, each time with fresh chance.</summary>
/// <param name="Cycle">Makes one cycle of it for the node that moves.</param>
/// <param name="MinLoops">How often at least. 0 may leave it out.</param>
/// <param name="MaxLoops">How often at most.</param>
/// <param name="Prewarm">The share of the first cycle that is left out, so that several do not move alike.</param>
public readonly record struct SequenceLink(Func<Node, Rand, Sequence> Cycle, int MinLoops = 1, int MaxLoops = 1, float Prewarm = 0)
{
    const int Endless = -1;

    /// <summary>Repeats a movement for ever.</summary>
    public static SequenceLink Loop(Func<Node, Rand, Sequence> cycle, float prewarm = 0) => new(cycle, Endless, Endless, prewarm);

    internal int DrawLoops(Rand rand) => MinLoops == Endless ? int.MaxValue : rand.IntFrom(MinLoops, MaxLoops);
}

/// <summary>
/// Keeps what lies in it moving by itself: sparkles, flags, whoever stands around. It plays its links one after the other while it is
/// shown, and rests after the last one.
/// </summary>
public sealed class SequenceChain(params SequenceLink[] links) : Node
{
    Sequence? sequence;
    int link, loopsLeft;
    bool isInside;

    /// <summary>Begins with the first link again, when the present cycle is over.</summary>
    public void Reset() => (link, isInside) = (0, false);

    protected override void LateFrame(float seconds)
    {
        if (!sequence.IsAlive() && link < links.Length)
            PlayNext();
    }

    /// <summary>Whatever it was doing, it is left as it would have ended.</summary>
    protected override void Disabled() => sequence.KillIfNecessary(autoComplete: true);

    void PlayNext()
    {
        var rand = this.Town.Rand;
        var isFirst = !isInside;
        if (isFirst)
            (isInside, loopsLeft) = (true, links[link].DrawLoops(rand));
        if (loopsLeft == 0)
        {
            (link, isInside) = (link + 1, false);
            return;
        }
        loopsLeft--;
        sequence = Motion.Play(links[link].Cycle(this, rand));
        if (isFirst && links[link].Prewarm > 0)
            sequence.GoTo(links[link].Prewarm * sequence.Duration);
    }
}
