namespace Core;

public static class ScrollExtensions
{
    /// <summary>Brings the middle of something in a list as near to the middle of the view as the ends of the list allow.</summary>
    public static void ScrollToCenter(this ScrollView scrollRect, SceneObject target)
    {
        var view = scrollRect.Object;
        var way = view.ToLocal(target.ToWorld(Middle(target))) - Middle(view);
        scrollRect.NormalizedPosition += scrollRect.Length > 0 ? (scrollRect.IsVertical ? way.Y : way.X) / scrollRect.Length : 0;
    }

    static Vector2 Middle(SceneObject thing) => thing.Lay().Min + thing.Lay().Size / 2;
}
