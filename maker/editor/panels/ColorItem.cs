namespace Redactor;

/// <summary>Switches one colour of a level on and off.</summary>
public sealed class ColorItem : Component
{
    [Bind] readonly Sprite image = null!;

    public void Initialize(ColorsConfigData colors, byte color)
    {
        image.Name = App.Redactor.Controllers.Sprites.GetSprite(ElementType.Simple, color);
        var toggle = Object.Get<Toggle>()!;
        toggle.IsOn = colors.HasColor(color);
        toggle.Changed += value => colors.SetColor(color, value);
    }
}
