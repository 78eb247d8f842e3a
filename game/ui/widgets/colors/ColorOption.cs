using SkiaSharp;

namespace Core.UI;

/// <summary>One of the colours in the list of a picker.</summary>
public sealed class ColorOption : Component
{
    byte number;

    /// <summary>Raised with the colour's number.</summary>
    public event Action<byte>? SelectEvent;

    public Drawable Image => Object.Get<Drawable>()!;

    public Button Button => Object.GetOrAdd<Button>();

    public void Initialize(byte num, SKColor col) => (number, Image.Colour) = (num, col);

    public void OnClick() => SelectEvent.SafeInvoke(number);

    protected override void OnEnabled() => Button.Clicked += OnClick;

    protected override void OnDisabled() => Button.Clicked -= OnClick;
}
