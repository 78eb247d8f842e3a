using System.Numerics;

namespace Engine;

/// <summary>
/// Tells the scene's objects what the one pointer does to them. A press goes to the topmost thing in the order of drawing, and the
/// release to what was pressed.
/// </summary>
public sealed class Pointer
{
    /// <summary>Units that the pointer must travel before a press turns into a scroll.</summary>
    const float Slack = 24;

    /// <summary>Seconds in which a player can have seen what has come up, and have stopped the hand that was about to click.</summary>
    const float Sight = .45f;

    /// <summary>Steps between two looks at what lies under a resting pointer.</summary>
    const int LookInterval = 6;

    readonly Host host;
    readonly List<Shield> shields = [];
    Touchable? pressed, under;
    SceneObject? pressedObject;
    ScrollView? scroll;
    Vector2 pressedAt;
    bool isMeant;

    /// <summary>The pointer has rested at this place, over this thing, which came up there by itself at that time.</summary>
    Vector2 restsAt = new(float.PositiveInfinity);
    Touchable? below;
    double cameUp = double.MinValue;

    internal Pointer(Host host) => this.host = host;

    /// <summary>Where the pointer is in the world.</summary>
    public Vector2 Position => host.Screen.ToWorld(host.Input.Pointer);

    /// <summary>
    /// False while something new lies under the resting pointer: who clicks now means what lay there before. Such a click does nothing.
    /// </summary>
    public bool IsAimed => host.Clock.RealTime - cameUp >= Sight;

    /// <summary>Raised for whatever a usable control feels, before it answers: the place to play its sound.</summary>
    public event Action<Control, Feel>? Felt;

    /// <summary>The text entry that has the keyboard, or null: then keys mean what they mean in the game.</summary>
    public TextEntry? Typing
    {
        get => field is { IsAlive: true, IsEnabled: true } ? field : null;
        internal set;
    }

    /// <summary>The topmost object at a point of the world that the pointer can't look through, or null.</summary>
    public SceneObject? Find(Vector2 world)
    {
        Shield? top = null;
        for (var i = 0; i < shields.Count; i++)
            if (shields[i] is var shield && shield.IsUnder(world) && (top == null || Stacking.Order.Compare(shield.Object, top.Object) > 0))
                top = shield;
        return top?.Object;
    }

    internal void Add(Shield shield) => shields.Add(shield);

    internal void Remove(Shield shield) => shields.Remove(shield);

    internal void Report(Control control, Feel feel) => Felt?.Invoke(control, feel);

    internal void Step()
    {
        var input = host.Input;
        input.IsWriting = Typing != null;
        if (input.Wheel != Vector2.Zero && Find(Position)?.FindAbove<ScrollView>() is { IsEnabled: true } list) list.Turn(input.Wheel);
        if (input.IsPointerBusy || host.Clock.Steps % LookInterval == 0) Watch();
        if (!input.IsPointerBusy) return;
        var thing = Find(Position);
        Go(FindListener(thing));
        if (input.WasPressed) Press(thing);
        else if (input.WasReleased) Release(isClick: !input.WasLetGo);
        else if (input.IsHeld) Drag();
    }

    /// <summary>A hand trembles a little while it rests. What comes there by scrolling is no surprise.</summary>
    void Watch()
    {
        var isElsewhere = Vector2.Distance(Position, restsAt) > Slack;
        if (isElsewhere) (restsAt, cameUp) = (Position, double.MinValue);
        var thing = Find(restsAt);
        var there = FindListener(thing);
        if (!isElsewhere && there != below && thing?.FindAbove<ScrollView>() is not { IsMoving: true }) cameUp = host.Clock.RealTime;
        below = there;
    }

    void Go(Touchable? to)
    {
        if (to == under) return;
        var from = under;
        under = to;
        if (from.Exists()) host.Try(from.OnExited);
        if (to != null) host.Try(to.OnEntered);
    }

    static Touchable? FindListener(SceneObject? thing)
    {
        for (var up = thing; up != null; up = up.Parent)
            if (up.Get<Touchable>() is { IsEnabled: true } found) return found;
        return null;
    }

    void Press(SceneObject? thing)
    {
        pressed = under;
        pressedObject = thing;
        pressedAt = Position;
        scroll = null;
        isMeant = IsAimed;
        if (Typing is { } entry && entry != pressed) host.Try(entry.Leave);
        if (thing?.FindAbove<ScrollView>() is { } resting) resting.Stop();
        if (pressed != null) host.Try(pressed.OnPressed);
    }

    void Drag()
    {
        if (scroll.Exists())
        {
            host.Try(() => scroll.Drag(Position));
            return;
        }
        if (Vector2.Distance(Position, pressedAt) > Slack && FindScroll() is { } found)
        {
            // From here on the finger moves the list and no longer means what it pressed.
            Release(isClick: false);
            scroll = found;
            scroll.Grab(Position);
        }
        else if (pressed.Exists()) host.Try(() => pressed?.OnDragged(Position));
    }

    void Release(bool isClick)
    {
        if (scroll.Exists()) scroll.LetGo();
        var was = pressed;
        (pressed, scroll) = (null, null);
        if (!was.Exists()) return;
        host.Try(was.OnReleased);
        if (isClick && isMeant && was == under && was is { IsAlive: true, IsEnabled: true }) host.Try(was.OnClicked);
    }

    /// <summary>The nearest scroll around the press that moves in the direction of the pointer.</summary>
    ScrollView? FindScroll()
    {
        var way = Position - pressedAt;
        for (var up = pressedObject; up != null; up = up.Parent)
            if (up.Get<ScrollView>() is { IsEnabled: true } view && view.IsVertical == Math.Abs(way.Y) > Math.Abs(way.X)) return view;
        return null;
    }
}
