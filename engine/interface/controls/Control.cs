using System.Numerics;

namespace Engine;

/// <summary>
/// Something to be used with the pointer: it swells under it and gives way to a press, and does nothing while it or a group around it is
/// not interactable.
/// </summary>
public abstract class Control : Touchable
{
    const float Seconds = .06f, Grow = .04f, Shrink = .06f, Sink = 6;

    Tween? motion;
    bool isHovered, isHeld;

    /// <summary>How far it has swollen, and how deep it has sunk.</summary>
    Vector2 shape;

    /// <summary>The control's own switch; a click needs <see cref="IsUsable"/>.</summary>
    public bool IsInteractable { get; set; } = true;

    /// <summary>Interactable itself, with all groups around it.</summary>
    public bool IsUsable
    {
        get
        {
            if (!IsInteractable || !IsEnabled) return false;
            for (var up = Object; up != null; up = up.Parent)
                if (up.Get<Group>() is { IsEnabled: true, IsInteractable: false }) return false;
            return true;
        }
    }

    /// <summary>The name of its sound; null for the usual one. Empty for what is no button to the eye: it has none, and stays as it is.</summary>
    public string? Sound { get; set; }

    /// <summary>Whether it swells and gives way.</summary>
    protected virtual bool Moves => Sound != "";

    /// <summary>Called for a click that counts.</summary>
    protected virtual void Use() { }

    protected internal override void OnPressed()
    {
        if (IsUsable && Object.Host.Pointer.IsAimed) Show(Feel.Press, isHovered, isHeld: true);
        base.OnPressed();
    }

    protected internal override void OnReleased()
    {
        Lead(isHovered, isHeld: false);
        base.OnReleased();
    }

    protected internal override void OnEntered()
    {
        if (IsUsable) Show(Feel.Hover, isHovered: true, isHeld);
        base.OnEntered();
    }

    protected internal override void OnExited()
    {
        Lead(isHovered: false, isHeld);
        base.OnExited();
    }

    protected internal override void OnClicked()
    {
        if (!IsUsable) return;
        Object.Host.Pointer.Report(this, Feel.Use);
        base.OnClicked();
        Use();
    }

    void Show(Feel feel, bool isHovered, bool isHeld)
    {
        if (!Moves) return;
        Object.Host.Pointer.Report(this, feel);
        Lead(isHovered, isHeld);
    }

    void Lead(bool isHovered, bool isHeld)
    {
        if ((isHovered, isHeld) == (this.isHovered, this.isHeld)) return;
        (this.isHovered, this.isHeld) = (isHovered, isHeld);
        motion?.Kill();
        var (from, to) = (shape, new Vector2(isHovered ? 1 : 0, isHeld ? 1 : 0));
        motion = Object.Host.Tweens.Number(0, 1, Seconds, share => SetShape(Vector2.Lerp(from, to, share)), Object).InRealTime();
    }

    void SetShape(Vector2 value)
    {
        shape = value;
        Object.Pose = new(new(0, -Sink * value.Y), new((1 + Grow * value.X) * (1 - Shrink * value.Y)), 0);
    }
}
