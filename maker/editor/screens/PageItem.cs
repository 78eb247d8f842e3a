using SkiaSharp;

namespace Redactor;

public sealed class PageItem : Component
{
    static readonly SKColor activeColor = new(0xFFFFC233), unactiveColor = new(0xFFFFFAEC);

    [Bind] readonly Label pageNumText = null!;

    public void Initialize(int pageNum, bool isActive, Action<int> onClick)
    {
        pageNumText.Text = $"{pageNum}";
        Object.Get<Box>()!.Colour = isActive ? activeColor : unactiveColor;
        Object.Get<Button>()!.Clicked += () => onClick(pageNum);
    }
}
