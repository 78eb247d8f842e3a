/// <summary>Stands in the corner that the tip names, clear of a notch and of the level's own buttons.</summary>
public sealed class SkipTipsButton : Component
{
    const float Side = 50, Top = 160, Bottom = 240;

    /// <param name="corner">"TL", "TR", "BL" or "BR"; anything else leaves the button where it is.</param>
    /// <param name="top">What a notch takes.</param>
    /// <param name="bottom">What is lost there, a banner included.</param>
    public void Place(string corner, float top, float bottom)
    {
        if (corner is not ("TL" or "TR" or "BL" or "BR")) return;
        var (isTop, isRight) = (corner[0] == 'T', corner[1] == 'R');
        var area = Object.Lay();
        area.AnchorMin = area.AnchorMax = area.Pivot = new(isRight ? 1 : 0, isTop ? 1 : 0);
        area.AnchoredPosition = new(isRight ? -Side : Side, isTop ? -(top + Top) : bottom + Bottom);
    }
}
