namespace Loc.Controllers;

/// <summary>Remembers the colours that colour bombs are destroying in this move, so that the next one aims at another.</summary>
public sealed class RestrictionsController : LocController
{
    readonly List<int> colorBombKIllColors = [];

    public void ColorBombRestrict(int color)
    {
        if (!colorBombKIllColors.Contains(color)) colorBombKIllColors.Add(color);
    }

    public void ColorBombRelease(int color) => colorBombKIllColors.Remove(color);

    public List<int> GetColorBombRestrictions() => [.. colorBombKIllColors];

    public override void OnCycleEnd() => colorBombKIllColors.Clear();
}
