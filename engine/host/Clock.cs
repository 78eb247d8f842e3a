namespace Engine;

/// <summary>
/// Game time and real time, both counted in steps, so that the same run always sees the same times.
/// Game time stands still while <see cref="Scale"/> is 0.
/// </summary>
public sealed class Clock
{
    public const int StepsPerSecond = 60;
    public const float Step = 1f / StepsPerSecond;

    /// <summary>Waits end this much early, so that rounding never costs them a step.</summary>
    internal const double Tolerance = 1e-6;

    long gameSteps;

    /// <summary>0 pauses the game, 1 lets it run. A change holds from the next step on.</summary>
    public int Scale
    {
        get;
        set => field = value is 0 or 1 ? value : throw new ArgumentOutOfRangeException(nameof(value), "The time scale is 0 or 1.");
    } = 1;

    /// <summary>Game time passes only in every so manieth step: 5 shows each moment of the game five times as long.</summary>
    public int Slowness
    {
        get;
        set => field = Math.Max(1, value);
    } = 1;

    /// <summary>How many steps the host has made.</summary>
    public long Steps { get; private set; }

    /// <summary>Seconds of game time, constant within a step.</summary>
    public double Time => gameSteps / (double)StepsPerSecond;

    /// <summary>Seconds of real time, constant within a step.</summary>
    public double RealTime => Steps / (double)StepsPerSecond;

    /// <summary>Game seconds that this step adds: one step's length, or 0 while paused.</summary>
    public float Delta { get; private set; }

    /// <summary>
    /// True in every other step of game time. What moves slowly moves only then, all at once: the picture in between has nothing to draw.
    /// </summary>
    public bool IsOnBeat => gameSteps % 2 == 0;

    /// <summary>The last of so many moments a second. Where nothing moves fast, fewer pictures than the window shows are enough.</summary>
    public static double Beat(double time, int perSecond)
    {
        // Times are sums of many steps, and may fall just short of a moment.
        const double Tolerance = 1e-3;
        return Math.Floor(time * perSecond + Tolerance) / perSecond;
    }

    /// <summary>The device's clock. Tests and replays put their own in its place.</summary>
    public Func<DateTime> UtcNow { get; set; } = () => DateTime.UtcNow;

    internal void Advance()
    {
        Steps++;
        var passed = Steps % Slowness == 0 ? Scale : 0;
        gameSteps += passed;
        Delta = passed * Step;
    }
}
