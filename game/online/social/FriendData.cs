using System.Text.Json.Serialization;

namespace Orvane;

/// <summary>A friend as the game shows him, or the player himself.</summary>
public sealed class FriendData
{
    /// <summary>The id in the social network.</summary>
    public string id { get; set; } = "";

    /// <summary>The friend's row on the server.</summary>
    public string playerId { get; set; } = "";
    public string pictureURL { get; set; } = "";
    public int maxDoneLevel { get; set; }
    public string name { get; set; } = "";

    /// <summary>Null until it has been loaded.</summary>
    [JsonIgnore]
    public Picture? Bitmap { get; set; }

    public static FriendData CreateFriendDataFromCloudObject(PlayerData row) => new()
    {
        id = row.FacebookId,
        playerId = row.ObjectId,
        pictureURL = FacebookApi.Network?.GetPhotoLink(row.FacebookId) ?? "",
        maxDoneLevel = row.MaxDoneLevel,
    };
}
