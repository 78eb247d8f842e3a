/// <summary>A button that turns one of the player's switches over, and shows a picture over its icon while that is off.</summary>
public abstract class SwitchButton : Component
{
    [Bind] readonly SceneObject off = null!;

    protected abstract bool IsSwitchedOn { get; set; }

    protected override void OnCreated() => Object.Get<Button>()!.Clicked += Switch;

    protected override void OnEnabled() => Show();

    void Switch()
    {
        IsSwitchedOn = !IsSwitchedOn;
        Show();
    }

    void Show() => off.IsOn = !IsSwitchedOn;
}
