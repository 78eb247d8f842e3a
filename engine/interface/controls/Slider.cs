using System.Numerics;

namespace Engine;

/// <summary>
/// A value between 0 and 1 that is set along the object's width. The sprite on the object "fill" below it grows with the value, and
/// the object "handle" moves along.
/// </summary>
public sealed class Slider : Control
{
    float value;

    /// <summary>Raised for every change, also when code makes it.</summary>
    public event Action<float>? Changed;

    public float Value
    {
        get => value;
        set
        {
            value = Math.Clamp(value, 0, 1);
            if (this.value == value) return;
            this.value = value;
            Show();
            Changed?.Invoke(value);
        }
    }

    protected override bool Moves => false;

    protected internal override bool HoldsPointer => IsUsable;

    protected internal override void OnCreated() => Show();

    protected internal override void OnPressed()
    {
        base.OnPressed();
        Follow(Object.Host.Pointer.Position);
    }

    protected internal override void OnDragged(Vector2 world)
    {
        base.OnDragged(world);
        Follow(world);
    }

    void Follow(Vector2 world)
    {
        if (!IsUsable) return;
        var area = Object.Lay();
        Value = (Object.ToLocal(world).X - area.Min.X) / Math.Max(1, area.Size.X);
    }

    void Show()
    {
        if (Object.Child("fill")?.Get<Sprite>() is { } fill) fill.Amount = value;
        if (Object.Child("handle") is { } handle) handle.Position = handle.Position with { X = Object.Lay().Min.X + value * Object.Lay().Size.X };
    }
}
