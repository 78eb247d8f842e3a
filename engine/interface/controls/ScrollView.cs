using System.Numerics;

namespace Engine;

/// <summary>
/// Shows a part of something longer, which the pointer drags along and flings. The content is the first object below; it hangs from the
/// upper left corner. Where it ends it gives a little and springs back.
/// </summary>
public sealed class ScrollView : Shield
{
    const float Spring = 12, SlowDown = 2, Least = 8;

    Vector2 grabbed;
    float grabbedAt, last;

    /// <summary>How far the wheel still has to move the content.</summary>
    float turning;

    bool isHeld;

    /// <summary>Scrolls up and down; else from side to side.</summary>
    public bool IsVertical { get; set; } = true;

    /// <summary>Units that a notch of the wheel moves the content.</summary>
    public float WheelStep { get; set; } = 200;

    /// <summary>Units a second, in the direction of the axis; upward and to the right are positive.</summary>
    public float Velocity { get; set; }

    /// <summary>Raised whenever the content has moved.</summary>
    public event Action? Moved;

    /// <summary>The player moves it, or has just done so.</summary>
    internal bool IsMoving => isHeld || turning != 0 || Velocity != 0;

    public SceneObject? Content => Object.Children.Count > 0 ? Object.Children[0] : null;

    /// <summary>How far the content has been moved from the place where its beginning is seen.</summary>
    public float Offset
    {
        get => Content?.Area is { } area ? IsVertical ? area.AnchoredPosition.Y : -area.AnchoredPosition.X : 0;
        set
        {
            if (Content?.Area is not { } area || Offset == value) return;
            area.AnchoredPosition = IsVertical ? area.AnchoredPosition with { Y = value } : area.AnchoredPosition with { X = -value };
            Moved?.Invoke();
        }
    }

    /// <summary>The largest offset; 0 when everything is seen at once.</summary>
    public float Length => Math.Max(0, Excess);

    /// <summary>0 at the left or at the bottom, 1 at the right or at the top.</summary>
    public float NormalizedPosition
    {
        get => Length <= 0 ? 0 : IsVertical ? 1 - Offset / Length : Offset / Length;
        set
        {
            Stop();
            Offset = Bound(Length * (IsVertical ? 1 - value : value));
        }
    }

    public void Stop() => Velocity = turning = 0;

    internal void Grab(Vector2 world)
    {
        isHeld = true;
        grabbed = Object.ToLocal(world);
        grabbedAt = Offset;
        last = Offset;
        Stop();
    }

    internal void Drag(Vector2 world)
    {
        var way = Object.ToLocal(world) - grabbed;
        var wanted = grabbedAt + (IsVertical ? way.Y : -way.X);
        var end = Bound(wanted);
        // Beyond the end the content follows only half as far.
        Offset = end + (wanted - end) / 2;
    }

    internal void LetGo() => isHeld = false;

    internal void Turn(Vector2 notches)
    {
        Velocity = 0;
        // A wheel that only turns up and down moves what scrolls from side to side as well.
        var onward = IsVertical || notches.X == 0 ? -notches.Y : notches.X;
        turning = Bound(Offset + turning + onward * WheelStep) - Offset;
    }

    protected internal override void OnStart() => Offset = Bound(Offset);

    protected internal override void OnUpdate()
    {
        const float step = Clock.Step;
        if (isHeld)
        {
            // The mean of a few steps: the last alone would make a fling depend on chance.
            var speed = (Offset - last) / step;
            Velocity += ((IsVertical ? speed : -speed) - Velocity) * .4f;
            last = Offset;
            return;
        }
        if (turning != 0)
        {
            var part = Math.Abs(turning) < 1 ? turning : turning * Spring * step;
            Offset += part;
            turning -= part;
            return;
        }
        var over = Offset - Bound(Offset);
        if (Velocity == 0 && over == 0) return;
        if (over != 0)
        {
            Velocity = 0;
            Offset = Math.Abs(over) < .5f ? Offset - over : Offset - over * Spring * step;
            return;
        }
        Offset += (IsVertical ? Velocity : -Velocity) * step;
        Velocity *= 1 - SlowDown * step;
        if (Math.Abs(Velocity) < Least) Velocity = 0;
    }

    float Excess => Content?.Area is { } area ? Along(area.Size) - Along(Object.Lay().Size) : 0;

    /// <summary>The nearest offset to rest at. What is shorter than a view from side to side rests in its middle.</summary>
    float Bound(float offset) => !IsVertical && Excess < 0 ? Excess / 2 : Math.Clamp(offset, 0, Length);

    float Along(Vector2 size) => IsVertical ? size.Y : size.X;
}
