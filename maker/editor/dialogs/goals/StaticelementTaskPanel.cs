using SkiaSharp;

namespace Redactor;

/// <summary>Whether the level asks for all elements of a kind that stand on the board.</summary>
public sealed class StaticelementTaskPanel : BaseTaskPanel
{
    static readonly SKColor Off = new(128, 128, 128, 204);

    public bool IsWanted
    {
        get;
        set
        {
            field = value;
            Icon.Colour = value ? SKColors.White : Off;
        }
    }

    public void Initialize(ElementType type)
    {
        ShowIcon(type);
        Object.Get<Button>()!.Clicked += () =>
        {
            IsWanted = !IsWanted;
            DispatchChange();
        };
    }
}
