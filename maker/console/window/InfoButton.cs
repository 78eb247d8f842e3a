using SkiaSharp;

/// <summary>A button that shows by its colour whether something is on.</summary>
public sealed class InfoButton : Component
{
    static readonly SKColor inactiveColor = new(90, 90, 100), activeColor = new(30, 130, 70);

    [Bind] readonly Label label = null!;

    public Button Button => field ??= Object.Get<Button>()!;

    public string Label { set => label.Text = value; }

    public bool IsActive
    {
        get;
        set
        {
            field = value;
            UpdateView();
        }
    }

    /// <summary>Changes to the other state and returns it.</summary>
    public bool Toggle() => IsActive = !IsActive;

    protected override void OnCreated() => UpdateView();

    void UpdateView() => Object.GetOrAdd<Box>().Colour = IsActive ? activeColor : inactiveColor;
}
