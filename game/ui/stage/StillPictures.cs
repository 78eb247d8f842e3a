namespace Core.UI;

/// <summary>The still pictures of the last places, so that a view that shows what the one before it did need not wait.</summary>
sealed class StillPictures
{
    const int Most = 2;

    readonly List<StillPicture> last = [];

    /// <summary>Begins to make the picture, unless it is there already.</summary>
    public StillPicture Find(SceneryLook look, SceneryFrame frame)
    {
        if (last.Find(picture => picture.Look == look && picture.Frame == frame) is { } known) return known;
        if (last.Count == Most) last.RemoveAt(0);
        last.Add(new(look, frame));
        return last[^1];
    }
}
