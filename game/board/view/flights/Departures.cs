namespace Loc.View.Animations;

/// <summary>Gives each piece that flies to a goal its own moment to leave.</summary>
sealed class Departures
{
    const double Interval = .04, LongestWait = .6;

    double next;

    /// <summary>Returns how many seconds the next piece waits.</summary>
    public float TakeTurn()
    {
        var now = Host.Current.Clock.Time;
        next = Math.Clamp(next, now, now + LongestWait);
        var wait = next - now;
        next += Interval;
        return (float)wait;
    }
}
