namespace Engine;

/// <summary>Raises <see cref="Touchable.Clicked"/> for each click while it is usable.</summary>
public sealed class Button : Control
{
    /// <summary>The name of its sound; null for the usual one, empty for none.</summary>
    public string? Sound { get; set; }

    protected override void Use() => Object.Host.Pointer.Report(this);
}
