namespace Core.UI;

/// <summary>Lets the button on its object repeat its click, faster and faster, as long as it is held.</summary>
public sealed class AutoButton : Component
{
    const float ONE_INVOKE_STEP_TIME = .1f, ONE_INVOKE_MAX_TIME = .5f, ONE_INVOKE_MIN_TIME = .01f;

    bool pressed, autoClickDispatched;
    float pressedTime, currentInvokeTime;

    /// <summary>To be used in place of the button's own click.</summary>
    public event Action? OnClick;

    /// <summary>When off, only the release counts.</summary>
    public bool automodeActive { get; set; }

    public void OnPointerDown() => (pressed, currentInvokeTime) = (true, ONE_INVOKE_MAX_TIME);

    public void OnPointerUp()
    {
        pressed = false;
        var wasAutomatic = automodeActive && autoClickDispatched;
        (autoClickDispatched, pressedTime, currentInvokeTime) = (false, 0, ONE_INVOKE_MAX_TIME);
        if (!wasAutomatic) OnClick.SafeInvoke();
    }

    protected override void OnCreated()
    {
        var button = Object.GetOrAdd<Button>();
        button.Pressed += OnPointerDown;
        button.Released += OnPointerUp;
    }

    protected override void OnUpdate()
    {
        if (!automodeActive || !pressed) return;
        if (pressedTime < currentInvokeTime)
        {
            pressedTime += Object.Host.Clock.Delta;
            return;
        }
        (pressedTime, autoClickDispatched) = (0, true);
        currentInvokeTime = Math.Clamp(currentInvokeTime - ONE_INVOKE_STEP_TIME, ONE_INVOKE_MIN_TIME, ONE_INVOKE_MAX_TIME);
        OnClick.SafeInvoke();
    }
}
