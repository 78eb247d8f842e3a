namespace Loc.View.Elements;

/// <summary>Stretches out of its shell and draws back.</summary>
public sealed class SideVulnerableAnimator : BaseAnimator
{
    protected override float Round => 2.4f;

    protected override Pose At(float share) => new(Vector2.Zero, new(1 - .02f * Wave(share), 1 + .03f * Wave(share)), 0);
}
