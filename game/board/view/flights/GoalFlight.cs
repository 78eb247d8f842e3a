namespace Loc.View.Animations;

/// <summary>
/// A piece on its way to the goal's counter: thrown up, pulled down, then drawn to the goal with growing force.
/// It grows at first and shrinks on its way. Everything happens in the world, where board and screen meet.
/// </summary>
sealed class GoalFlight
{
    const float S = LocConfig.StepTime;
    const float TopSpeed = 5 * LocConfig.CellSize;

    readonly BaseAnimationMover mover;
    readonly SceneObject thing;
    readonly Vector2 goal;
    readonly float spin, lastScale;
    Vector2 speed;

    public GoalFlight(BaseAnimationMover mover, Vector2 goal, bool leftwards)
    {
        (this.mover, thing, this.goal) = (mover, mover.Object, goal);
        speed = new(RandomUtil.RandomFloat(.1f, .6f) * TopSpeed, RandomUtil.RandomFloat(.75f, 1f) * TopSpeed);
        if (leftwards) speed.X = -speed.X;
        lastScale = Math.Min(.7f, 1f / mover.Cells);
        spin = RandomUtil.RandomFloat(30f, 90f) * RandomUtil.RandomSign();
    }

    public IEnumerator<Wait> Fly()
    {
        mover.RiseOverScreen();
        yield return Wait.Step;
        for (var time = 0f; ;)
        {
            var delta = thing.Host.Clock.Delta;
            var way = goal - thing.WorldPosition;
            if (way.Length() < 2 * speed.Length() * delta) break;
            thing.WorldPosition += speed * delta;
            thing.Rotation = time < .5f * S ? thing.Rotation + spin * delta : thing.Rotation * .95f;
            time += delta;
            speed = Steer(time, way, delta);
            thing.Scale = new(ScaleAt(time));
            yield return Wait.Step;
        }
        thing.WorldPosition = goal;
        yield return Wait.Step;
        mover.Complete();
    }

    Vector2 Steer(float time, Vector2 way, float delta)
    {
        if (time <= S) return speed - new Vector2(0, 6 * TopSpeed * delta * (2 * S - time) / (2 * S));
        return Vector2.Lerp(speed, Vector2.Normalize(way) * (4 * TopSpeed), Math.Min((time - S) / (5 * S), 1));
    }

    float ScaleAt(float time) => time switch
    {
        < .2f * S => 1 + time / S,
        <= .8f * S => 1.2f,
        _ => Math.Max(lastScale + (2 * S - time) / (1.2f * S) * (1.2f - lastScale), lastScale),
    };
}
