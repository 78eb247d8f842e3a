namespace Core.UI;

/// <summary>The clock of one letter: it waits, runs for a second, and stops.</summary>
public sealed class SymbolAnim(float delay)
{
    const float Seconds = 1;

    /// <summary>Called when the clock has run.</summary>
    public Action? Completed { get; set; }

    /// <summary>Seconds until it begins to run.</summary>
    public float delay { get; set; } = delay;

    /// <summary>The clock stands still.</summary>
    public bool skip { get; set; } = true;

    /// <summary>Seconds since the letter began to move.</summary>
    public float Time { get; set; }

    public void Update(float deltaTime)
    {
        if (skip) return;
        if (delay > 0)
        {
            delay = Math.Max(delay - deltaTime, 0);
            return;
        }
        Time += deltaTime;
        if (Time <= Seconds) return;
        skip = true;
        Completed?.Invoke();
    }
}
