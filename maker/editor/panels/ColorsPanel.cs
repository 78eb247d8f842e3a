namespace Redactor;

/// <summary>Which colours sweets have in the level.</summary>
public sealed class ColorsPanel : Component
{
    [Bind] readonly ItemsGenerator generator = null!;

    public void Initialize(ColorsConfigData colors)
    {
        generator.Clear();
        var items = generator.Generate<ColorItem>(colors.EnabledColors.Length);
        for (var color = 0; color < items.Count; color++) items[color].Initialize(colors, (byte)color);
    }
}
