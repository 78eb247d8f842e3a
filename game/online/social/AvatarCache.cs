using SkiaSharp;

namespace Orvane;

/// <summary>Keeps the pictures of people on the disk, so that they are there before the network is.</summary>
static class AvatarCache
{
    const int Size = 100;

    public static Picture? GetCachedUserAvatar(string id) => IsSafe(id) ? Host.One<GameFiles>().Read(NameOf(id), static file => Host.One<Content>().ForeignPicture(file)) : null;

    public static void CacheUserAvatar(Picture picture, string id)
    {
        if (!IsSafe(id)) return;
        using var image = picture.Copy(Size, Size);
        using var file = image.Encode(SKEncodedImageFormat.Png, 100);
        Host.One<GameFiles>().Write(NameOf(id), file.ToArray());
    }

    static string NameOf(string id) => $"avatar_{id}.png";

    /// <summary>Ids come from outside, and this one becomes part of a file's name.</summary>
    static bool IsSafe(string id) => id.Length > 0 && id.All(char.IsAsciiDigit);
}
