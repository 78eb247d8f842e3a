namespace Core.UI;

/// <summary>What the machine tells of its display. A window has no notch; a phone would put its own in place of this.</summary>
public class Display
{
    /// <summary>The level of the phone's system. From 28 on the system knows the notch itself.</summary>
    public virtual int SystemLevel => SafeAreaHelper.LevelWithNotch;

    public virtual string Brand => "";
    public virtual string Model => "";

    public virtual Vector2 Size => Host.Current.Screen.Window;

    public virtual SafeArea SafeArea => new(0, 0, Size.X, Size.Y);
}
