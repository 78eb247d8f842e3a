using System.Runtime.InteropServices;

namespace Engine;

/// <summary>
/// A named thing in the scene's tree, with a place of its own and components that give it behaviour.
/// Destroying takes effect at the end of the step; until then it stays whole and callable.
/// </summary>
public sealed partial class SceneObject : IMortal
{
    readonly List<SceneObject> children = [];
    readonly List<Component> components = [];
    bool isOn = true, isBuried;

    public string Name { get; set; }
    public Host Host { get; }
    public SceneObject? Parent { get; private set; }
    public bool IsAlive { get; private set; } = true;

    /// <summary>Destruction has been asked for: the object is gone by the end of the step and takes no room in layouts.</summary>
    public bool IsLeaving { get; private set; }

    /// <summary>The layouts have this object on their list.</summary>
    internal bool NeedsLayout { get; set; }

    /// <summary>Active itself and through all its parents.</summary>
    public bool IsActive { get; private set; }

    public SceneObjects Children => new(children);

    /// <summary>The components in the order of adding. The list is live: walk it by index when hooks may add to it.</summary>
    public IReadOnlyList<Component> Components => components;

    /// <summary>Makes an active object below the given parent, or below the scene's root.</summary>
    public SceneObject(string name, SceneObject? parent = null)
    {
        (Name, Host) = (name, parent?.Host ?? Host.Current);
        Join(parent ?? Host.Scene.Root);
        IsActive = Parent!.IsActive;
    }

    internal SceneObject(Host host, string name) => (Host, Name, IsActive) = (host, name, true);

    /// <summary>Makes an object with all its parts before any of their creation hooks run, so that the hooks find each other.</summary>
    public static SceneObject Build(string name, SceneObject? parent, Action<SceneObject> build)
    {
        var made = new SceneObject(name, parent) { IsActive = false, isOn = false };
        build(made);
        made.IsOn = true;
        return made;
    }

    /// <summary>The object's own switch; hooks of everything below run inside the assignment.</summary>
    public bool IsOn
    {
        get => isOn;
        set
        {
            if (isOn == value) return;
            isOn = value;
            Host.Layouts.Mark(this);
            Refresh();
        }
    }

    /// <summary>Attaches a component; on an active object its creation hook has run when this returns.</summary>
    public T Add<T>() where T : Component, new() => Add(new T());

    public T Add<T>(T component) where T : Component
    {
        component.Object = this;
        components.Add(component);
        if (IsActive) component.Wake();
        return component;
    }

    /// <summary>Puts the object below another parent (null: the root), keeping its local place or its place in the world.</summary>
    public void Reparent(SceneObject? parent, bool keepWorld = false)
    {
        parent ??= Host.Scene.Root;
        if (parent == Parent) return;
        if (parent == this || parent.IsBelow(this)) throw new ArgumentException($"{Name} can't be put below itself.");
        var world = keepWorld ? WorldMatrix : default;
        Parent!.children.Remove(this);
        Host.Layouts.Mark(Parent);
        Join(parent);
        if (keepWorld) WorldMatrix = world;
        Refresh();
    }

    /// <summary>The place among its siblings; later ones are drawn over earlier ones.</summary>
    public int SiblingIndex
    {
        get => Parent!.children.IndexOf(this);
        set
        {
            var siblings = Parent!.children;
            siblings.Remove(this);
            siblings.Insert(Math.Clamp(value, 0, siblings.Count), this);
            Host.Layouts.Mark(this);
        }
    }

    /// <summary>Removes the object and everything below it at the end of the step. Asking twice is harmless.</summary>
    public void Destroy()
    {
        if (IsLeaving) return;
        IsLeaving = true;
        Host.Layouts.Mark(this);
        Host.Scene.Doom(this);
    }

    public override string ToString() => Name;

    /// <summary>The components without the detour over an interface, for the walks of each frame.</summary>
    internal ReadOnlySpan<Component> Parts => CollectionsMarshal.AsSpan(components);

    internal void Forget(Component component) => components.Remove(component);

    internal void Bury()
    {
        if (!IsAlive) return;
        isBuried = true;
        Refresh();
        BuryTree();
        Parent?.children.Remove(this);
    }

    void BuryTree()
    {
        IsLeaving = true;
        for (var i = 0; i < components.Count; i++) components[i].Bury();
        for (var i = 0; i < children.Count; i++) children[i].BuryTree();
        IsAlive = false;
    }

    void Join(SceneObject parent)
    {
        Parent = parent;
        parent.children.Add(this);
        Host.Layouts.Mark(this);
        MarkMoved();
    }

    bool IsBelow(SceneObject other)
    {
        for (var up = Parent; up != null; up = up.Parent)
            if (up == other) return true;
        return false;
    }

    /// <summary>True when the object was not yet as active as it should be.</summary>
    bool Refresh()
    {
        var active = isOn && !isBuried && Parent is { IsActive: true };
        if (active == IsActive) return false;
        if (active) Activate();
        else Deactivate();
        return true;
    }

    /// <summary>The hooks may move objects to other places and parents, so what was passed over has another turn.</summary>
    void RefreshChildren()
    {
        for (var hasChanged = true; hasChanged;)
        {
            hasChanged = false;
            for (var i = 0; i < children.Count; i++) hasChanged |= children[i].Refresh();
        }
    }

    void Activate()
    {
        IsActive = true;
        for (var i = 0; i < components.Count && IsActive; i++) components[i].Wake();
        RefreshChildren();
    }

    void Deactivate()
    {
        IsActive = false;
        for (var i = 0; i < components.Count; i++)
        {
            components[i].TurnOff();
            components[i].StopRoutines();
        }
        RefreshChildren();
    }
}
