namespace Orvane;

/// <summary>Tells others about the game.</summary>
public interface IFeedProvider
{
    void ShareLink(string title, string description, string image, Action<bool> callback);

    void FeedShare(string title, string caption, string description, string image, Action<bool> callback);
}
