namespace Loc.View.Elements;

/// <summary>Strains forward now and then, to show where it will shoot.</summary>
public sealed class SpinShooterAnimator : BaseAnimator
{
    const float Pause = .6f;

    protected override float Round => 1.6f;

    protected override Pose At(float share)
    {
        var strain = MathF.Max(0, MathF.Sin((share - Pause) / (1 - Pause) * MathF.PI));
        return new(new(0, 7 * strain), new(1 - .05f * strain, 1 + .05f * strain), 0);
    }
}
