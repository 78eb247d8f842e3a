namespace Engine;

/// <summary>All scene objects of a host, and the walks that a step makes over their components.</summary>
public sealed class Scene
{
    readonly HookList fixedSteps = new(Hooks.FixedStep, static component => component.OnFixedStep());
    readonly HookList updates = new(Hooks.Update, static component => component.OnUpdate());
    readonly HookList lateUpdates = new(Hooks.LateUpdate, static component => component.OnLateUpdate());
    readonly List<Component> starting = [];
    readonly List<IMortal> doomed = [];

    /// <summary>The parent of every object that was made without one.</summary>
    public SceneObject Root { get; }

    internal Scene(Host host) => Root = new(host, "Root");

    /// <summary>The first component of this type on an active object, or null.</summary>
    public T? Find<T>() where T : class => Root.FindBelow<T>();

    /// <summary>The object at a path of names such as "Board/Effects", or null; inactive ones are found as well.</summary>
    public SceneObject? Find(string path) => Root.Child(path);

    internal void List(Component component)
    {
        if (component.IsOrnament && !component.Object.Host.IsWatched) return;
        var hooks = component.Hooks ??= HookTable.Of(component.GetType());
        if ((component.State & ComponentState.Started) == 0) starting.Add(component);
        if ((hooks & Hooks.FixedStep) != 0) fixedSteps.Add(component);
        if ((hooks & Hooks.Update) != 0) updates.Add(component);
        if ((hooks & Hooks.LateUpdate) != 0) lateUpdates.Add(component);
    }

    /// <summary>Also starts what start hooks make, so that everything that is updated has been started.</summary>
    internal void Start()
    {
        for (var i = 0; i < starting.Count; i++)
        {
            var component = starting[i];
            if (!component.IsEnabled || (component.State & ComponentState.Started) != 0) continue;
            component.State |= ComponentState.Started;
            component.Call(static component => component.OnStart());
        }
        starting.Clear();
    }

    internal void FixedStep() => fixedSteps.Run();

    internal void Update() => updates.Run();

    internal void LateUpdate() => lateUpdates.Run();

    internal void Notify(Action<Component> notice)
    {
        foreach (var component in Root.AllBelow<Component>()) component.Call(notice);
    }

    internal void Doom(IMortal thing) => doomed.Add(thing);

    /// <summary>Destroys what was condemned during the step, and what the destruction hooks condemn in turn.</summary>
    internal void Bury()
    {
        for (var i = 0; i < doomed.Count; i++)
            switch (doomed[i])
            {
                case SceneObject thing:
                    thing.Bury();
                    break;
                case Component { IsAlive: true } component:
                    component.Bury();
                    component.Object.Forget(component);
                    break;
            }
        doomed.Clear();
    }
}
