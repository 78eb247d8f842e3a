namespace Engine;

/// <summary>Something to be used with the pointer: it gives way under the finger, and does nothing while it or a group around it is not interactable.</summary>
public abstract class Control : Touchable
{
    const float PressSeconds = .06f, Shrink = .04f, Sink = 6;

    Tween? motion;
    float depth;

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

    /// <summary>The name of its sound; null for the usual one, empty for none.</summary>
    public string? Sound { get; set; }

    /// <summary>Whether it gives way when it is pressed.</summary>
    protected virtual bool Moves => true;

    /// <summary>Called for a click that counts.</summary>
    protected virtual void Use() { }

    protected internal override void OnPressed()
    {
        if (Moves && IsUsable) Dip(1);
        base.OnPressed();
    }

    protected internal override void OnReleased()
    {
        if (depth > 0 || motion is { IsOver: false }) Dip(0);
        base.OnReleased();
    }

    protected internal override void OnClicked()
    {
        if (!IsUsable) return;
        Object.Host.Pointer.Report(this);
        base.OnClicked();
        Use();
    }

    void Dip(float goal)
    {
        motion?.Kill();
        motion = Object.Host.Tweens.Number(depth, goal, PressSeconds, SetDepth, Object).InRealTime();
    }

    void SetDepth(float value)
    {
        depth = value;
        Object.Pose = new(new(0, -Sink * value), new(1 - Shrink * value), 0);
    }
}
