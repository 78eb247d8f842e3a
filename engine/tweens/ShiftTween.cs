using System.Numerics;

namespace Engine;

/// <summary>
/// Adds a moving offset to a value of the target. Only the change since the last step is added, so several of them at once,
/// and other movements of the same value, add up.
/// </summary>
sealed class ShiftTween(
    SceneObject target, float duration, Func<SceneObject, Vector2> read, Action<SceneObject, Vector2> write,
    Func<float, Vector2> path, Func<float, float> ease)
    : Tween(target, duration, ease)
{
    Vector2 added;

    protected override void Begin() { }

    protected override void Apply(float share)
    {
        var offset = path(share);
        write(target, read(target) + offset - added);
        added = offset;
    }

    /// <summary>Each lap goes on from where the last one ended.</summary>
    protected override void NextLap()
    {
        Apply(1);
        added = path(0);
    }
}
