/// <summary>Something that an event has put on a level of the map.</summary>
public abstract class BaseLevelIcon : Component
{
    /// <summary>Before the levels around it, and behind the character.</summary>
    const int Order = 2;

    [Bind] readonly ClipPlayer anim = null!;

    /// <summary>A tap tells what it is.</summary>
    protected abstract LevelUpPopupLocation Location { get; }
    protected abstract string AppearAnimationName { get; }
    protected abstract string IdleAnimationName { get; }
    protected abstract string HideAnimationName { get; }
    protected abstract string AppearSound { get; }
    protected abstract string HideSound { get; }

    /// <summary>It neither comes nor goes.</summary>
    protected bool IsAtRest => anim.Current == IdleAnimationName;

    protected static LevelUpGameEvent LevelUp => App.GameEventsManager.LevelUpEvent;

    /// <summary>Comes up before the player's eyes.</summary>
    public void Appear()
    {
        App.Media.Sfx.PlaySound(AppearSound);
        anim.Play(AppearAnimationName, Idle);
    }

    public void Idle() => anim.Play(IdleAnimationName);

    /// <summary>Leaves the map for good.</summary>
    public void Hide()
    {
        if (anim.Current == HideAnimationName) return;
        App.Media.Sfx.PlaySound(HideSound);
        anim.Play(HideAnimationName, Object.Destroy);
    }

    protected override void OnCreated()
    {
        Object.GetOrAdd<Canvas>().Order = Order;
        Binder.Attach<LevelUpButtonPopup>(Object).location = Location;
    }

    /// <summary>It rests while a dialog covers the map, but comes and goes all the same.</summary>
    protected override void OnUpdate() => anim.Speed = IsAtRest && UIManager.DialogManager.DialogsShown ? 0 : 1;
}
