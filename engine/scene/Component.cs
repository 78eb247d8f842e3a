namespace Engine;

/// <summary>
/// Behaviour attached to a scene object. The hooks run in this order: created (inside the call that attaches or first activates),
/// enabled, start (before the first update, after the creating code has returned), updates, disabled, destroyed.
/// </summary>
public abstract class Component : IMortal
{
    internal ComponentState State;
    internal Hooks Listed;
    internal Hooks? Hooks;
    internal int RunningRoutines;

    /// <summary>The object that this component is attached to.</summary>
    public SceneObject Object { get; internal set; } = null!;

    public bool IsAlive => (State & ComponentState.Destroyed) == 0;

    /// <summary>The component's own switch. Hooks for steps come only while <see cref="IsEnabled"/> holds.</summary>
    public bool Enabled
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            if (value && (State & ComponentState.Created) != 0 && Object.IsActive) TurnOn();
            else if (!value) TurnOff();
        }
    } = true;

    /// <summary>Switched on itself, on an object that is active through all its parents.</summary>
    public bool IsEnabled => (State & ComponentState.On) != 0;

    /// <summary>It is only there to be seen and nothing waits for it, so it rests where nobody looks.</summary>
    protected internal virtual bool IsOrnament => false;

    /// <summary>
    /// Starts a routine of this component: it runs at once up to its first wait, and ends with the component or when its object is deactivated.
    /// </summary>
    public Routine Run(IEnumerator<Wait> steps) => Object.Host.Routines.Start(this, steps);

    /// <summary>Ends all routines of this component, not those of its neighbours.</summary>
    public void StopRoutines() => Object.Host.Routines.StopAll(this);

    /// <summary>Removes this component at the end of the step; its object stays.</summary>
    public void Destroy() => Object.Host.Scene.Doom(this);

    protected internal virtual void OnCreated() { }
    protected internal virtual void OnEnabled() { }
    protected internal virtual void OnStart() { }
    protected internal virtual void OnFixedStep() { }
    protected internal virtual void OnUpdate() { }
    protected internal virtual void OnLateUpdate() { }
    protected internal virtual void OnDisabled() { }
    protected internal virtual void OnDestroyed() { }

    /// <summary>The program went to the background (true) or came back.</summary>
    protected internal virtual void OnPause(bool paused) { }

    /// <summary>The window gained or lost the keyboard.</summary>
    protected internal virtual void OnFocus(bool focused) { }

    /// <summary>Called when the object becomes active: the first time this is the component's creation.</summary>
    internal void Wake()
    {
        if ((State & ComponentState.Created) == 0)
        {
            State |= ComponentState.Created;
            Call(static component => component.OnCreated());
        }
        if (Enabled && Object.IsActive) TurnOn();
    }

    internal void TurnOn()
    {
        if (IsEnabled || !IsAlive) return;
        State |= ComponentState.On;
        Object.Host.Scene.List(this);
        Call(static component => component.OnEnabled());
    }

    internal void TurnOff()
    {
        if (!IsEnabled) return;
        State &= ~ComponentState.On;
        Call(static component => component.OnDisabled());
    }

    internal void Bury()
    {
        if (!IsAlive) return;
        TurnOff();
        StopRoutines();
        // Before the last hook, which could otherwise switch it on again.
        State |= ComponentState.Destroyed;
        if ((State & ComponentState.Created) != 0) Call(static component => component.OnDestroyed());
    }

    internal void Call(Action<Component> hook)
    {
        try
        {
            hook(this);
        }
        catch (Exception exception)
        {
            Log.Exception(exception);
        }
    }
}
