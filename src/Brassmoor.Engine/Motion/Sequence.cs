namespace Brassmoor.Engine;

/// <summary>Tweens and calls on one line of time. They live and die with it: its kill kills them too.</summary>
public sealed class Sequence : Tween
{
    readonly List<(float Start, Tween Tween)> parts = [];
    float duration;
    float lastStart;

    /// <summary>The length so far, also while it is being built.</summary>
    public override float Duration => duration;

    /// <summary>Adds a tween at the end. Where there is none, nothing is added: here as in Join and Insert.</summary>
    public Sequence Append(Tween? tween) => Insert(duration, tween);

    /// <summary>Adds a call at the end.</summary>
    public Sequence Append(Action call) => Insert(duration, call);

    /// <summary>Adds a tween that starts together with the part added last.</summary>
    public Sequence Join(Tween? tween) => Insert(lastStart, tween);

    /// <summary>Adds a call at a time.</summary>
    public Sequence Insert(float time, Action call) => Insert(time, new Call(call));

    /// <summary>Adds a time in which nothing new happens.</summary>
    public Sequence Wait(float seconds)
    {
        lastStart = duration;
        duration += seconds;
        return this;
    }

    /// <summary>Adds a tween at a time. Parts play in the order of their start, those of one start in the order of their adding.</summary>
    public Sequence Insert(float time, Tween? tween)
    {
        if (tween == null)
            return this;
        var place = parts.Count;
        while (place > 0 && parts[place - 1].Start > time)
            place--;
        parts.Insert(place, (time, tween));
        lastStart = time;
        duration = Math.Max(duration, time + tween.Duration);
        return this;
    }

    internal override void Begin()
    {
        for (var i = 0; i < parts.Count; i++)
            parts[i].Tween.Seed = Seed + i;
    }

    internal override void Show(bool withCallbacks)
    {
        var isOver = Elapsed >= duration; // then all of it is, whatever the differences round to
        for (var i = 0; i < parts.Count && parts[i].Start <= Elapsed && IsActive; i++)
            parts[i].Tween.Reach(isOver ? float.MaxValue : Elapsed - parts[i].Start, withCallbacks);
    }

    internal override void Undo()
    {
        for (var i = parts.Count - 1; i >= 0; i--)
            parts[i].Tween.Rewind();
    }

    internal override void Renew()
    {
        base.Renew();
        for (var i = 0; i < parts.Count; i++)
            parts[i].Tween.Renew();
    }

    internal override void End()
    {
        foreach (var (_, tween) in parts)
            tween.Kill();
    }

    sealed class Call(Action call) : Tween
    {
        bool made;

        public override float Duration => 0;

        internal override void Begin() => made = false;

        internal override void Show(bool withCallbacks)
        {
            if (!withCallbacks || made)
                return;
            made = true;
            call();
        }
    }
}
