namespace Engine;

/// <summary>Leads a value of the target from where it is to a given end.</summary>
sealed class ValueTween<TTarget, TValue>(
    TTarget target, float duration, Func<TTarget, TValue> read, Action<TTarget, TValue> write, TValue end, Func<TValue, TValue, float, TValue> mix)
    : Tween(target, duration, Ease.OutQuad)
    where TTarget : class
{
    TValue start = default!;

    protected override void Begin() => start = read(target);

    protected override void Apply(float share) => write(target, mix(start, end, share));
}
