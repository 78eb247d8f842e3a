using SkiaSharp;

namespace Orvane;

/// <summary>Keeps the pictures of people on the disk, so that they are there before the network is.</summary>
static class AvatarCache
{
    public static Picture? GetCachedUserAvatar(string id) =>
        IsSafe(id) ? Host.One<GameFiles>().Read(NameOf(id), Host.One<Content>().ForeignPicture) : null;

    public static void CacheUserAvatar(Picture picture, string id)
    {
        if (IsSafe(id)) Host.One<GameFiles>().Write(NameOf(id), picture.Encode(SKEncodedImageFormat.Png));
    }

    static string NameOf(string id) => $"avatar_{id}.png";

    /// <summary>Ids come from outside, and this one becomes part of a file's name.</summary>
    static bool IsSafe(string id) => id.Length > 0 && id.All(char.IsAsciiDigit);
}
