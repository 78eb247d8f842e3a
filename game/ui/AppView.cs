namespace Core.UI;

/// <summary>
/// What the whole game sees by: the layouts of its views, and the set of pictures for pieces and items. Which set is used is a stored
/// choice that counts from the next start on.
/// </summary>
public sealed class AppView
{
    const string PoolKey = "CurrentSpritesPoolNum";

    /// <summary>Steps between two sounds of a pointer that wanders over buttons.</summary>
    const int HoverPause = Clock.StepsPerSecond / 10;

    static readonly string[] spritePoolPaths = ["Prefabs/Pools/Elements1"];

    long hovered;

    [Spare] public SpritesPool SpritesPool => Host.One<SpritesPool>();

    public static int SpritePoolNum
    {
        get => Host.One<Settings>().GetInt(PoolKey);
        set => Host.One<Settings>().Set(PoolKey, value);
    }

    /// <summary>Called once, before the first view is made.</summary>
    public void Initialize()
    {
        GetSpritePoolPrefab();
        _ = Host.One<ViewTemplates>();
        Host.Current.Pointer.Felt += PlaySound;
        UIManager.ScreenManager.ScreenChanged += static _ => PlayMusic();
    }

    /// <summary>The path of the chosen set; a choice that does not exist any more falls back to the first.</summary>
    public static string GetSpritePoolPrefab()
    {
        if ((uint)SpritePoolNum >= (uint)spritePoolPaths.Length) SpritePoolNum = 0;
        return spritePoolPaths[SpritePoolNum];
    }

    [Spare] public void SwitchSpritePool() => SpritePoolNum = (SpritePoolNum + 1) % spritePoolPaths.Length;

    static void PlayMusic()
    {
        if (UIManager.ScreenManager.CurrentScreen?.Music is { } piece) MediaController.Current.Sfx.PlayMusic(piece);
    }

    void PlaySound(Control control, Feel feel)
    {
        if (control.Sound == "") return;
        var (sounds, now) = (MediaController.Current.Config.UISounds, Host.Current.Clock.Steps);
        if (feel == Feel.Hover)
        {
            if (now - hovered < HoverPause) return;
            hovered = now;
        }
        MediaController.Current.Sfx.PlaySound(
            feel switch { Feel.Hover => sounds.Hover, Feel.Press => sounds.Press, _ => control.Sound ?? sounds.Click });
    }
}
