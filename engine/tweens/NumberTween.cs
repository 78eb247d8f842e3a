/*
 * Hands a callback the number blended between two fixed ends.
 */
namespace Engine;

sealed class NumberTween(object? target, float duration, float from, float to, Action<float> show) : Tween(target, duration, Ease.OutQuad)
{
    /// <summary>
    /// Both ends are given, so nothing is read.
    /// </summary>
    protected override void Begin() { }

    protected override void Apply(float share) => show(from + (to - from) * share);
}
