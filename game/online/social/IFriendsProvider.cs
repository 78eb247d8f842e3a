namespace Orvane;

/// <summary>The player's friends in the social network.</summary>
public interface IFriendsProvider
{
    /// <summary>All who play this game as well; of a list that breaks off, what came before.</summary>
    void GetFriendList(Action<IReadOnlyList<FbUserData>> callback);

    void GetFriend(string userId, Action<FbUserData?> callback);

    /// <summary>Lets the player choose whom to invite. The callback gets their ids, or null when nobody was invited.</summary>
    void Invite(string message, Action<IReadOnlyList<string>?> callback);

    /// <summary>Where the person's picture lies, for <see cref="GraphUtil"/>.</summary>
    string GetPhotoLink(string userId);
}
