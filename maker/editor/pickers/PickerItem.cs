using SkiaSharp;

namespace Redactor;

/// <summary>One value to choose, shown by the element as it would look with it.</summary>
public sealed class PickerItem<T> : Component
{
    static readonly SKColor normalColor = new(0xFFFFFAEC), selectedColor = new(0xFFFFC233);

    [Bind] readonly Sprite itemImage = null!;
    [Bind] readonly Label countText = null!;

    public T PickerValue { get; private set; } = default!;

    public void Initialize(T value, Action<T> onClickAction)
    {
        PickerValue = value;
        Object.Get<Button>()!.Clicked += () => onClickAction(value);
        if (value is ElementPickerData element) NameTag.Give(Object.Get<Button>()!, element.ElementType);
    }

    /// <summary>Without an element there is nothing to choose here.</summary>
    public void Show(ElementTool? tool, bool isSelected)
    {
        Object.IsOn = tool != null;
        if (tool == null) return;
        Object.Get<Box>()!.Colour = isSelected ? selectedColor : normalColor;
        itemImage.Name = App.Redactor.Controllers.Sprites.GetSprite(tool.MakeEntry());
        itemImage.Object.Rotation = -90 * (int)tool.Direction;
        countText.Text = tool.Health > 1 ? $"{tool.Health}" : "";
    }
}
