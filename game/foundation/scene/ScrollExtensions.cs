namespace Core;

public static class ScrollExtensions
{
    /// <summary>Brings the middle of something in a list as near to the middle of the view as the ends of the list allow.</summary>
    public static void ScrollToCenter(this ScrollView scrollRect, SceneObject target)
    {
        var view = scrollRect.Object;
        var way = view.ToLocal(target.Lay().WorldMiddle) - view.ToLocal(view.Lay().WorldMiddle);
        scrollRect.NormalizedPosition += scrollRect.Length > 0 ? (scrollRect.IsVertical ? way.Y : way.X) / scrollRect.Length : 0;
    }
}
