namespace Core.UI;

/// <summary>Shows a picture that an address names. Of several that were asked for, the one that came last stays.</summary>
public sealed class UrlImageLoader : Component
{
    /// <summary>Calls back once the picture shows. Without one everything stays as it was; an object that can't be seen doesn't even ask.</summary>
    public void Initialize(string? path, Action<bool>? onComplete = null)
    {
        if (!Object.IsActive) return;
        Run(Query(path, picture =>
        {
            InitializeImage(picture);
            onComplete?.Invoke(true);
        }));
    }

    /// <summary>What arrives after the routine has ended, as with a dialog that was closed, is forgotten.</summary>
    public static IEnumerator<Wait> Query(string? path, Action<Picture> callback)
    {
        var (isAnswered, found) = (false, (Picture?)null);
        PictureLoader.Load(path, (picture, _) => (isAnswered, found) = (true, picture));
        yield return Wait.Until(() => isAnswered);
        if (found != null) callback(found);
    }

    public void InitializeImage(Picture picture) => Object.GetOrAdd<Sprite>().Picture = picture;
}
