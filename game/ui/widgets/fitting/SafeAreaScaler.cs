namespace Core.UI;

/// <summary>Fits a panel that covers the whole view into the part that no notch covers.</summary>
public sealed class SafeAreaScaler : Component
{
    float topOffset, bottomOffset;

    /// <summary>What was taken away at the top and at the bottom, in units.</summary>
    public Vector2 ScreenOffsets => new(topOffset, bottomOffset);

    protected override void OnCreated()
    {
        var (safe, screen) = (SafeAreaHelper.SafeArea, Host.One<Display>().Size);
        if (new Vector2(safe.Width, safe.Height) == screen) return;
        var canvas = (Object.FindAbove<Canvas>()?.Object ?? Object).Lay().Size;
        var factor = canvas / screen;
        var panel = Object.Lay();
        (panel.AnchorMin, panel.AnchorMax, panel.Pivot) = (new(0, 1), new(0, 1), new(0, 1));
        panel.Size = new Vector2(safe.Width, safe.Height) * factor;
        panel.AnchoredPosition = new Vector2(safe.X, -safe.Y) * factor;
        topOffset = Math.Abs(panel.AnchoredPosition.Y);
        bottomOffset = canvas.Y - (panel.Size.Y + topOffset);
    }
}
