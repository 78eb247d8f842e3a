namespace Core.UI;

/// <summary>A rectangle of the screen in pixels. Its y is the height of the band at the top that a camera notch takes.</summary>
public readonly record struct SafeArea(float X, float Y, float Width, float Height);
