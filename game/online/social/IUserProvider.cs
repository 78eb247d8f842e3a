namespace Orvane;

/// <summary>Who the player is in the social network.</summary>
public interface IUserProvider
{
    /// <summary>Ends each login, and tells whether it went well.</summary>
    event Action<bool>? LoginEvent;

    /// <summary>The last login failed only because the player turned back, and needs no message.</summary>
    bool IsLoginUnwanted { get; }

    event Action? LogoutEvent;

    /// <summary>Follows each of the two.</summary>
    event Action? ChangeStatusEvent;

    void Login();

    void Logout();

    /// <summary>The callback gets null when the network does not tell.</summary>
    void GetCurrentUser(Action<FbUserData?> callback);

    bool HasPublishPermission();

    void RequestPublishPermition(Action<bool> callback);
}
