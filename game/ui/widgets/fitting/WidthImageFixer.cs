namespace Core.UI;

/// <summary>Gives a tiled picture a width at which no tile is cut.</summary>
[Spare]
public sealed class WidthImageFixer : Component
{
    public required int minWidth { get; init; }
    public required int repeatedWidth { get; init; }

    protected override void OnEnabled()
    {
        var area = Object.Lay();
        area.SetWidth(minWidth + MathF.Round((area.Size.X - minWidth) / repeatedWidth) * repeatedWidth);
    }
}
