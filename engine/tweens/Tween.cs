namespace Engine;

/// <summary>
/// A change that is spread over time. It plays by itself from the next tween phase on, reads its start values when it begins,
/// and calls its completion once, never inside the call that made it. When its target is destroyed it ends in silence.
/// </summary>
public abstract class Tween
{
    Func<float, float> ease;
    Action? done;
    float delay;
    double time;
    int laps = 1, lap;
    bool backAndForth, hasBegun;

    internal IMortal? Mortal { get; private init; }
    internal bool IsAdopted { get; private set; }
    internal bool IsRealTime { get; private set; }

    public object? Target { get; }
    public object? Id { get; private set; }

    /// <summary>Seconds of one lap, without the delay before the first.</summary>
    public float Duration { get; protected set; }

    /// <summary>Ended or killed.</summary>
    public bool IsOver { get; private protected set; }

    protected Tween(object? target, float duration, Func<float, float> ease)
    {
        (Target, Duration, this.ease) = (target, Math.Max(0, duration), ease);
        Mortal = target as IMortal;
    }

    public Tween Eased(Func<float, float> curve)
    {
        ease = curve;
        return this;
    }

    /// <summary>Starts so many seconds later.</summary>
    public Tween After(float seconds)
    {
        delay = seconds;
        return this;
    }

    /// <summary>Plays so many laps (without a number: for ever), each from the start again or back and forth.</summary>
    public Tween Repeat(int times = int.MaxValue, bool backAndForth = false)
    {
        (laps, this.backAndForth) = (times, backAndForth);
        return this;
    }

    /// <summary>Runs on while the game is paused.</summary>
    public Tween InRealTime()
    {
        IsRealTime = true;
        return this;
    }

    /// <summary>Several tweens may share an id; <see cref="Tweens.Kill"/> finds them by it.</summary>
    public Tween Named(object id)
    {
        Id = id;
        return this;
    }

    /// <summary>Adds to what is called when it has come to its end. A killed tween never calls it.</summary>
    public Tween Then(Action action)
    {
        done += action;
        return this;
    }

    /// <summary>Ends it now, where it stands or with everything at its end, without its completion.</summary>
    public void Kill(bool atEnd = false)
    {
        if (IsOver) return;
        IsOver = true;
        Silence();
        if (atEnd && !IsOrphan) Jump(laps == int.MaxValue ? delay + Duration : Length);
    }

    /// <summary>Takes back all that it has changed, and ends.</summary>
    public void KillAtStart()
    {
        if (IsOver) return;
        Kill();
        if (hasBegun && !IsOrphan) Jump(0);
    }

    /// <summary>Moves it on by hand.</summary>
    public void Advance(double seconds)
    {
        if (IsOver) return;
        if (IsOrphan)
        {
            Kill();
            return;
        }
        Seek(time + seconds);
    }

    internal float Length => laps == int.MaxValue ? float.PositiveInfinity : delay + Duration * laps;

    internal virtual bool IsOrphan => Mortal is { IsAlive: false };

    /// <summary>Whether killing the tweens of this target means this one.</summary>
    internal virtual bool Concerns(object target) => Target == target;

    internal void Adopt() => IsAdopted = true;

    /// <summary>Drops everything that it would call.</summary>
    internal virtual void Silence() => done = null;

    /// <summary>Puts it at a moment of its own time, and ends it when that is its last.</summary>
    internal void Seek(double to)
    {
        time = to;
        if (!hasBegun)
        {
            if (to < delay) return;
            hasBegun = true;
            Begin();
        }
        Show(Math.Max(0, to - delay));
        if (to < Length - Clock.Tolerance || IsOver) return;
        IsOver = true;
        Host.Current.Tell(done);
    }

    /// <summary>Shows an earlier moment again; from there it can run forward once more.</summary>
    internal virtual void SeekBack(double to)
    {
        if (!hasBegun) return;
        IsOver = false;
        Jump(to);
    }

    /// <summary>Makes it ready to run again from its start, whose values it remembers.</summary>
    internal virtual void Rewind()
    {
        SeekBack(0);
        lap = 0;
    }

    /// <summary>Called once, when its time has come: the moment to read start values.</summary>
    protected abstract void Begin();

    /// <summary>Shows the change at a share of the way, which may lie a little outside 0 to 1.</summary>
    protected abstract void Apply(float share);

    /// <summary>Called between two laps.</summary>
    protected virtual void NextLap() { }

    void Jump(double to)
    {
        time = to;
        if (!hasBegun)
        {
            hasBegun = true;
            Begin();
        }
        Show(Math.Max(0, to - delay));
    }

    void Show(double played)
    {
        if (Duration <= 0)
        {
            Apply(ease(1));
            return;
        }
        var now = laps == 1 ? 0 : Math.Min((int)((played + Clock.Tolerance) / Duration), laps - 1);
        var wasOver = IsOver;
        for (; lap < now && !backAndForth; lap++)
        {
            NextLap();
            // One of its own calls may have killed it; then it stays where that has left it.
            if (IsOver != wasOver) return;
        }
        lap = now;
        var share = (float)Math.Clamp(played / Duration - now, 0, 1);
        Apply(ease(backAndForth && now % 2 == 1 ? 1 - share : share));
    }
}
