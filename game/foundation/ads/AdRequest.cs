namespace Core;

/// <summary>One wish to see a video. Whatever a service does with it, it has exactly one outcome, which is told in a later step.</summary>
public sealed class AdRequest
{
    /// <summary>Seconds of real time that a video may take to appear.</summary>
    public const float Patience = 15;

    readonly Action<AdOutcome> onOutcome;
    readonly int timeout;
    bool isOver;

    public AdRequest(Action<AdOutcome> onOutcome)
    {
        this.onOutcome = onOutcome;
        timeout = DelayedCalls.AddDelayedAction(() => End(AdOutcome.Unavailable), Patience);
    }

    /// <summary>The player sees something: from now on it takes as long as it takes. False when nobody waits for it any more.</summary>
    public bool Begin()
    {
        DelayedCalls.CancelAction(timeout);
        return !isOver;
    }

    /// <summary>Only the first call counts.</summary>
    public void End(AdOutcome outcome)
    {
        if (isOver) return;
        isOver = true;
        DelayedCalls.CancelAction(timeout);
        DelayedCalls.AddDelayedAction(() => onOutcome(outcome), Clock.Step);
    }
}
