using SkiaSharp;

/// <summary>The colours that all pages of the console share.</summary>
public static class DebugColors
{
    public static readonly SKColor OddRowColor = new(60, 60, 60), EvenRowColor = new(50, 50, 50);
    public static readonly SKColor InformationColor = SKColors.White, WarningColor = new(255, 235, 4), ErrorColor = SKColors.Red;

    public static SKColor GetColor(LogKind kind) => kind switch
    {
        LogKind.Info => InformationColor,
        LogKind.Warning => WarningColor,
        _ => ErrorColor,
    };
}
