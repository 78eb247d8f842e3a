namespace Core;

/// <summary>Reads pictures that an address names: one of the web, or "content:NAME" for one of the game's own.</summary>
static class PictureLoader
{
    const string OwnContent = "content:";

    /// <summary>Tells in a later step either the picture or why there is none.</summary>
    public static void Load(string? address, Action<Picture?, string?> loaded)
    {
        if (address?.StartsWith(OwnContent, StringComparison.Ordinal) == true)
            Host.Current.Post(() => Tell(Host.One<Content>().Picture(address[OwnContent.Length..])));
        else if (Uri.TryCreate(address, UriKind.Absolute, out var place) && (place.Scheme == Uri.UriSchemeHttp || place.Scheme == Uri.UriSchemeHttps))
            Host.One<Web>().Send(new(address), reply =>
            {
                if (reply.IsSuccess) Tell(Host.One<Content>().ForeignPicture(reply.Body));
                else loaded(null, reply.Error);
            });
        else Host.Current.Post(() => loaded(null, "This is no address of a picture."));

        void Tell(Picture? picture)
        {
            if (picture is { IsMissing: false }) loaded(picture, null);
            else loaded(null, "There is no picture.");
        }
    }
}
