namespace Engine;

/// <summary>
/// The time of one play, and the promise that all players keep: each play reports its end exactly once, never inside the call that
/// started it; a play that is stopped or replaced reports nothing.
/// </summary>
/// <param name="passed">Hears of every span of time that is played, in the step that shows its end; the last span has no end.</param>
sealed class Playhead(Action<float, float>? passed = null)
{
    const float Tolerance = 1e-4f;

    readonly Host host = Host.Current;
    Action? done;
    float length, loopStart, loopEnd, told;
    long drawnAtStart, plays;
    bool loops;

    public float Time { get; set; }
    public float Speed { get; set; } = 1;
    public bool IsRealTime { get; set; }
    public bool IsPaused { get; set; }
    public bool IsPlaying { get; private set; }

    public void Start(float length, float from, bool loops, Action? done) => Start(length, from, loops, 0, length, done);

    /// <summary>When it loops, it comes from the end of the given span back to its start.</summary>
    public void Start(float length, float from, bool loops, float loopStart, float loopEnd, Action? done)
    {
        plays++;
        this.length = length;
        Time = from;
        this.loops = loops;
        this.loopStart = loopStart;
        this.loopEnd = loopEnd;
        this.done = done;
        (IsPlaying, IsPaused, told) = (true, false, from);
        drawnAtStart = host.Routines.Ends;
    }

    public void Stop()
    {
        plays++;
        (IsPlaying, done) = (false, null);
    }

    /// <summary>Moves on by a step; the first picture after the start still shows the first moment.</summary>
    public void Advance()
    {
        if (!IsPlaying || IsPaused || host.Clock.Steps <= drawnAtStart || (!IsRealTime && host.Clock.Delta == 0)) return;
        var play = plays;
        if (host.Clock.Steps == drawnAtStart + 1)
        {
            Tell(Time + Tolerance);
            return;
        }
        var next = Time + Clock.Step * Speed;
        while (loops && loopEnd > loopStart && next >= loopEnd - Tolerance)
        {
            next -= loopEnd - loopStart;
            Time = loopStart;
            Tell(loopEnd);
            if (play != plays) return;
            told = loopStart;
        }
        var isOver = !loops && next >= length - Tolerance;
        Time = isOver ? length : Math.Max(next, 0);
        Tell(isOver ? float.PositiveInfinity : Time + Tolerance);
        if (play == plays && isOver) Finish();
    }

    /// <summary>Whatever goes wrong here, the play still comes to its end.</summary>
    void Tell(float to)
    {
        var from = told;
        told = to;
        try
        {
            passed?.Invoke(from, to);
        }
        catch (Exception exception)
        {
            Log.Exception(exception);
        }
    }

    void Finish()
    {
        var report = done;
        Stop();
        host.Tell(report);
    }
}
