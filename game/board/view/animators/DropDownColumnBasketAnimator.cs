/*
 * The same sine drives the sideways shift and the pose's last value, so both peak together.
 */
namespace Loc.View.Elements;

/// <summary>Sways under the board.</summary>
public sealed class DropDownColumnBasketAnimator : BaseAnimator
{
    protected override float Round => 3.2f;

    protected override Pose At(float share) => new(new(1.5f * Wave(share), 0), Vector2.One, 1.8f * Wave(share));
}
