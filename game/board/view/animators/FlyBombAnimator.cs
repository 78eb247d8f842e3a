namespace Loc.View.Elements;

/// <summary>Hovers in a small figure of eight.</summary>
public sealed class FlyBombAnimator : BaseAnimator
{
    protected override float Round => 1.8f;

    protected override Pose At(float share) => new(new(2.5f * Wave(share), 3.5f * Wave(share, 2)), new(1 + .015f * Wave(share, 6), 1), -3 * Wave(share));
}
