namespace Core;

public static class ScrollExtensions
{
    /// <summary>Brings the middle of something in a list as near to the middle of the view as the ends of the list allow.</summary>
    public static void ScrollToCenter(this ScrollView scrollRect, SceneObject target)
    {
        if (scrollRect.Length <= 0) return;
        var view = scrollRect.Object;
        var way = Middle(view).Y - view.ToLocal(target.ToWorld(Middle(target))).Y;
        scrollRect.NormalizedPosition -= way / scrollRect.Length;
    }

    static Vector2 Middle(SceneObject thing) => thing.Lay().Min + thing.Lay().Size / 2;
}
