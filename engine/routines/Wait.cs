namespace Engine;

/// <summary>
/// What a routine yields to say when it goes on. A routine is a method that returns <c>IEnumerator&lt;Wait&gt;</c>.
/// </summary>
public readonly struct Wait
{
    internal enum Kind : byte { Step, EndOfStep, Seconds, RealSeconds, Condition, Steps, Routine }

    internal Kind Ends { get; }
    internal float Length { get; }
    internal object? Subject { get; }

    Wait(Kind ends, float length = 0, object? subject = null) => (Ends, Length, Subject) = (ends, length, subject);

    /// <summary>Until the next step.</summary>
    public static Wait Step => new(Kind.Step);

    /// <summary>Until this step has been drawn; asked for after that, until the next one has been.</summary>
    public static Wait EndOfStep => new(Kind.EndOfStep);

    /// <summary>So many seconds of game time, which stands still while the game is paused.</summary>
    public static Wait Seconds(float seconds) => new(Kind.Seconds, seconds);

    /// <summary>So many seconds of real time.</summary>
    public static Wait RealSeconds(float seconds) => new(Kind.RealSeconds, seconds);

    /// <summary>Until the condition holds; it is looked at now and then once a step.</summary>
    public static Wait Until(Func<bool> condition) => new(Kind.Condition, 0, condition);

    /// <summary>Until the given steps have run to their end, as a part of this routine, which goes on in the same step.</summary>
    public static Wait For(IEnumerator<Wait> steps) => new(Kind.Steps, 0, steps);

    /// <summary>Until another routine has ended. When it ends by itself, this one goes on in the same step.</summary>
    public static Wait For(Routine routine) => new(Kind.Routine, 0, routine);
}
