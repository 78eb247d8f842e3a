namespace Engine;

/// <summary>
/// Turns the passing of time into steps. A slow machine drops pictures, not steps, up to a bound; beyond it time is lost.
/// All times are seconds of any clock that never jumps.
/// </summary>
public sealed class Pace(double start)
{
    const double Step = 1.0 / Clock.StepsPerSecond;

    /// <summary>More steps than this are never made for one picture.</summary>
    const int Bound = 5;

    /// <summary>A display that is ready this much too early gets its picture all the same.</summary>
    const double Early = Step / 4;

    /// <summary>A display of about sixty pictures a second is never quite in time with the clock; it pulls the beat towards its own.</summary>
    const double Pull = .05;

    double next = start;

    /// <summary>How long to wait for the next step.</summary>
    public double Wait(double now) => now < next - Early ? next - now : 0;

    /// <summary>How many steps have become due, at least one; only the last of them needs a picture.</summary>
    public int Due(double now)
    {
        var steps = 1 + (int)Math.Round((now - next) / Step);
        if (steps > Bound)
        {
            next = now + Step;
            return Bound;
        }
        steps = Math.Max(1, steps);
        var off = now - next - (steps - 1) * Step;
        next += steps * Step + (Math.Abs(off) < Early ? off * Pull : 0);
        return steps;
    }

    /// <summary>Forgets the time since the last step, as after a stay in the background.</summary>
    public void Restart(double now) => next = now;
}
