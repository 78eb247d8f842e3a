namespace Orvane;

/// <summary>Counts what the player's row adds up from all devices. What was counted here stays until the row is known to have it.</summary>
sealed class CloudTally(string column, LocalSaveInt open, LocalSaveInt sent)
{
    readonly int atStart = open.Value;

    /// <summary>The row has all of it.</summary>
    public bool IsEven => open.Value == 0;

    /// <summary>Adds to a change of the row what it lacks.</summary>
    public void Tell(Dictionary<string, object?> changes)
    {
        sent.Value = open.Value;
        if (!IsEven) changes[column] = ParseDB.Increment(open.Value);
    }

    /// <summary>The last change has arrived, or never will.</summary>
    public void OnTold(bool hasArrived) => Settle(hasArrived ? sent.Value : 0);

    /// <summary>This device had lost its latest state when it was started. All that it still knew of was told by then.</summary>
    public void OnStateLost() => Settle(atStart);

    void Settle(int told) => (open.Value, sent.Value) = (Math.Max(0, open.Value - told), 0);
}
