namespace Core;

/// <summary>Why the player got nothing for a purchase.</summary>
public enum PurchaseFailure
{
    Unknown,

    /// <summary>The player was asked by the game itself, and would rather not: there is nothing to say about it.</summary>
    NotWanted,

    /// <summary>The player has stopped the purchase at the platform.</summary>
    UserCancelled,

    /// <summary>The same purchase is still on its way.</summary>
    DuplicateTransaction,

    /// <summary>It costs more than the practice money that is left.</summary>
    NotEnoughMoney,

    /// <summary>There was no answer for so long that nobody waits any more. What was paid for still comes when the answer does.</summary>
    NoAnswer,
}
