using SkiaSharp;

namespace Core.UI;

/// <summary>Shows by its colour whether the button on its object stands for something that is on.</summary>
public class ButtonIndicator : Component
{
    public SKColor inactiveColor { get; set; } = SKColors.White;
    public SKColor activeColor { get; set; } = SKColors.Lime;

    public Button Button => Object.GetOrAdd<Button>();

    public bool IsActive
    {
        get;
        set
        {
            field = value;
            UpdateView();
        }
    }

    public void UpdateView()
    {
        if (Object.Get<Drawable>() is { } image) image.Colour = IsActive ? activeColor : inactiveColor;
    }

    protected override void OnCreated() => UpdateView();
}
