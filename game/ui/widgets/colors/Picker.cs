using SkiaSharp;

namespace Core.UI;

/// <summary>Shows the chosen colour, and at a click on it all others to choose from.</summary>
public sealed class Picker : Component
{
    readonly List<ColorOption> options = [];

    [Bind] readonly Box selColor = null!;
    [Bind] readonly ItemsGenerator itemsGenerator = null!;

    PickerButton button = null!;
    OrderedDictionary<byte, SKColor> colors = [];

    /// <summary>Raised when the player has picked a colour.</summary>
    public event Action? SelectEvent;

    public byte SelectedNumber { get; private set; }

    public SKColor SelectedColor => selColor.Colour;

    /// <summary>What was chosen stays so, if it is among the new colours.</summary>
    public void SetOptions(OrderedDictionary<byte, SKColor> col)
    {
        colors = col;
        SetSelectedColor(SelectedNumber);
    }

    /// <summary>The first colour stands in for a number that has none.</summary>
    public void SetSelectedColor(byte number)
    {
        if (colors.Count == 0) return;
        SelectedNumber = colors.ContainsKey(number) ? number : colors.GetAt(0).Key;
        selColor.Colour = colors[SelectedNumber];
    }

    public void ShowOptions()
    {
        if (options.Count > 0) return;
        options.AddRange(itemsGenerator.Generate<ColorOption>(colors.Count));
        foreach (var (option, (number, color)) in options.Zip(colors))
        {
            option.Initialize(number, color);
            option.SelectEvent += OnSelect;
        }
    }

    public void HideOptions()
    {
        options.Clear();
        itemsGenerator.Clear();
    }

    public void ChangeStatus(bool status)
    {
        if (status) ShowOptions();
        else HideOptions();
    }

    public void OnSelect(byte number)
    {
        SetSelectedColor(number);
        SelectEvent.SafeInvoke();
        button.ChangeStatus(false);
    }

    protected override void OnCreated() => button = Object.GetOrAdd<PickerButton>();

    protected override void OnEnabled() => button.ChangeStatusEvent += ChangeStatus;

    /// <summary>The button is told as well: else the next click would only close what is closed already.</summary>
    protected override void OnDisabled()
    {
        button.ChangeStatus(false);
        button.ChangeStatusEvent -= ChangeStatus;
    }
}
