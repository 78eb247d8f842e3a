namespace Engine;

/// <summary>
/// Tweens, calls and waits along one line of time. An ease over the whole warps the time inside it.
/// What stands in a sequence no longer plays by itself.
/// </summary>
public sealed class Sequence : Tween
{
    readonly List<(float Start, Tween Tween)> parts = [];
    float lastStart, at;

    /// <summary>Makes an empty sequence that begins to play in the next tween phase.</summary>
    public Sequence(object? target = null) : base(target, 0, Ease.Linear) => Host.Current.Tweens.Add(this);

    /// <summary>Plays after everything that is there so far.</summary>
    public Sequence Append(Tween tween) => Insert(Duration, tween);

    /// <summary>Plays together with the part that was added last.</summary>
    public Sequence Join(Tween tween) => Insert(lastStart, tween);

    public Sequence Insert(float start, Tween tween)
    {
        tween.Adopt();
        var place = parts.FindLastIndex(part => part.Start <= start) + 1;
        parts.Insert(place, (start, tween));
        lastStart = start;
        Duration = Math.Max(Duration, start + tween.Length);
        return this;
    }

    public Sequence Wait(float seconds)
    {
        lastStart = Duration;
        Duration += seconds;
        return this;
    }

    public Sequence Call(Action action) => Insert(Duration, new CallTween(action));

    public Sequence CallAt(float time, Action action) => Insert(time, new CallTween(action));

    /// <summary>It has nothing left to do once all that it moves is gone.</summary>
    internal override bool IsOrphan
    {
        get
        {
            if (base.IsOrphan) return true;
            var isOrphan = false;
            foreach (var (_, tween) in parts)
            {
                if (tween.Target == null) continue;
                if (!tween.IsOrphan) return false;
                isOrphan = true;
            }
            return isOrphan;
        }
    }

    /// <summary>Without a target of its own it belongs to the one thing that all its parts move.</summary>
    internal override bool Concerns(object target)
    {
        if (Target != null) return Target == target;
        var moving = parts.Where(part => part.Tween is not CallTween).ToList();
        return moving.Count > 0 && moving.TrueForAll(part => part.Tween.Concerns(target));
    }

    internal override void Silence()
    {
        base.Silence();
        foreach (var (_, tween) in parts) tween.Silence();
    }

    internal override void Rewind()
    {
        base.Rewind();
        RewindParts();
    }

    protected override void Begin() { }

    protected override void Apply(float share)
    {
        var to = share * Duration;
        if (to >= at) Forward(to);
        else Back(to);
        at = to;
    }

    protected override void NextLap()
    {
        var wasOver = IsOver;
        Apply(1);
        if (IsOver == wasOver) RewindParts();
    }

    void Forward(float to)
    {
        var wasOver = IsOver;
        for (var i = 0; i < parts.Count && IsOver == wasOver; i++)
        {
            var (start, tween) = parts[i];
            if (start > to + Clock.Tolerance) return;
            if (!tween.IsOver && !tween.IsOrphan) tween.Seek(Math.Min(to - start, tween.Length));
        }
    }

    void Back(float to)
    {
        for (var i = parts.Count - 1; i >= 0; i--)
        {
            var (start, tween) = parts[i];
            if (start + tween.Length >= to && !tween.IsOrphan) tween.SeekBack(Math.Max(0, to - start));
        }
    }

    void RewindParts()
    {
        for (var i = parts.Count - 1; i >= 0; i--)
            if (!parts[i].Tween.IsOrphan) parts[i].Tween.Rewind();
        at = 0;
    }
}
