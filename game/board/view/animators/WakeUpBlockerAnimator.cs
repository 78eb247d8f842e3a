namespace Loc.View.Elements;

/// <summary>Breathes in its sleep, lying on the ground of its cell.</summary>
public sealed class WakeUpBlockerAnimator : BaseAnimator
{
    const float Ground = 72;

    protected override float Round => 3;

    protected override Pose At(float share)
    {
        var breath = .03f * Wave(share);
        return new(new(0, Ground * breath), new(1 - breath / 2, 1 + breath), 0);
    }
}
