namespace Engine;

/// <summary>Raises <see cref="Touchable.Clicked"/> for each click while it is usable.</summary>
public sealed class Button : Control;
