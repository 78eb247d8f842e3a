namespace Orvane;

/// <summary>How the game reaches its server.</summary>
public static class CloudConfig
{
    public const string Platform = "otherOS";

    /// <summary>The platform's number in the statistics.</summary>
    public const int PlatformId = 0;

    /// <summary>Ends in "/parse/"; empty when there is no server, and the player's data stay on this machine.</summary>
    public static string API_URL => BuildConfig.Instance["server"];
    public static string APP_KEY => BuildConfig.Instance["server", "applicationId"];

    /// <summary>Not every server asks for one.</summary>
    public static string RESP_API_KEY => BuildConfig.Instance["server", "restKey"];
}
