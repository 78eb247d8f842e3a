/// <summary>Stands at the side that the tip names, between the board and the level's panels, where the tip's text leaves room.</summary>
public sealed class SkipTipsButton : Component
{
    const float Side = 40, Top = 262, Bottom = 262;

    /// <param name="corner">"TL", "TR", "BL" or "BR"; only the side counts.</param>
    /// <param name="isTop">The text stands below the board.</param>
    /// <param name="top">What a notch takes.</param>
    /// <param name="bottom">What is lost there, a banner included.</param>
    public void Place(string corner, bool isTop, float top, float bottom)
    {
        var isRight = !corner.EndsWith('L');
        var area = Object.Lay();
        area.AnchorMin = area.AnchorMax = area.Pivot = new(isRight ? 1 : 0, isTop ? 1 : 0);
        area.AnchoredPosition = new(isRight ? -Side : Side, isTop ? -(top + Top) : bottom + Bottom);
    }
}
