namespace Core.UI;

/// <summary>Shoots the pet to its goal in a curve, with a spin.</summary>
public sealed class PetAnimationMover : Component
{
    const float Seconds = .28f, Height = 1.5f * LocConfig.CellSize, Spin = 25;

    public void MoveTo(Vector2 goal)
    {
        var start = Object.WorldPosition;
        Object.Host.Tweens.Number(0, 1, Seconds, share =>
        {
            var arc = Ease.Arc(share);
            Object.WorldPosition = Vector2.Lerp(start, goal, share) + new Vector2(0, Height * arc);
            Object.Rotation = Spin * arc;
        }, Object).Eased(Ease.InQuad).InRealTime();
    }
}
