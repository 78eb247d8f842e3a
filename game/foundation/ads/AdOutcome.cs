namespace Core;

/// <summary>How a wish to see a video has ended.</summary>
public enum AdOutcome
{
    /// <summary>Seen to the end.</summary>
    Granted,

    /// <summary>Closed before the end.</summary>
    Declined,

    /// <summary>The player was asked first, and would rather not.</summary>
    NotWanted,

    /// <summary>There was none after all, or it could not be shown.</summary>
    Unavailable,
}
