namespace Orvane;

/// <summary>Holds the social network that the game was started with.</summary>
public sealed class FacebookApi(ISocialNetwork? network)
{
    public FacebookApi() : this(null) { }

    /// <summary>Null where the game has none. Then nothing on the screen speaks of friends.</summary>
    public static ISocialNetwork? Network => Host.One<FacebookApi>().network;

    public static bool IsLoggedIn => Network is { IsLoggedIn: true };

    readonly ISocialNetwork? network = network;
}
