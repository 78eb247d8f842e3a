using Engine;

namespace Tests;

/// <summary>Writes down its hooks, one letter each.</summary>
public class Recorder : Component
{
    public string Seen = "";

    /// <summary>Hooks that throw after they were written down.</summary>
    public string Throws = "";

    protected override void OnCreated() => See('c');
    protected override void OnEnabled() => See('e');
    protected override void OnStart() => See('s');
    protected override void OnUpdate() => See('u');
    protected override void OnLateUpdate() => See('l');
    protected override void OnDisabled() => See('d');
    protected override void OnDestroyed() => See('x');

    void See(char hook)
    {
        Seen += hook;
        if (Throws.Contains(hook)) throw new InvalidOperationException($"{hook}");
    }
}
