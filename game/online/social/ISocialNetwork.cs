namespace Orvane;

/// <summary>
/// A social network, by which the player is found on another device and sees how friends are doing. No answer comes inside the call that
/// asks for it, and each request has exactly one.
/// </summary>
public interface ISocialNetwork : IUserProvider, IFriendsProvider, IFeedProvider, IRequestsProvider
{
    /// <summary>False for one that lives on this machine.</summary>
    bool NeedsNetwork { get; }

    /// <summary>Can be asked for a login.</summary>
    bool IsInitialized { get; }

    /// <summary>The player's login of an earlier run still holds, too.</summary>
    bool IsLoggedIn { get; }

    /// <summary>
    /// Proves to the server whose login this is, so that he finds his progress on a further device. Empty where nobody could check it.
    /// </summary>
    string Token { get; }

    /// <summary>Gets ready; once is enough, and who calls again after a failure begins anew.</summary>
    void Initialize();
}
