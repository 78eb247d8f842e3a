namespace Loc.View.Animations;

/// <summary>
/// A piece on its way to the goal's counter: thrown up, pulled down, then drawn to the goal with growing force.
/// It grows at first and shrinks on its way. Everything happens in the world, where board and screen meet, in equal steps of game time.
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

    static Wait NextStep => Wait.Seconds(Clock.Step);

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
        yield return NextStep;
        for (var time = 0f; ;)
        {
            var way = goal - thing.WorldPosition;
            if (way.Length() < 2 * speed.Length() * Clock.Step) break;
            thing.WorldPosition += speed * Clock.Step;
            thing.Rotation = time < .5f * S ? thing.Rotation + spin * Clock.Step : thing.Rotation * .95f;
            time += Clock.Step;
            speed = Steer(time, way);
            thing.Scale = new(ScaleAt(time));
            yield return NextStep;
        }
        thing.WorldPosition = goal;
        yield return NextStep;
        mover.Complete();
    }

    Vector2 Steer(float time, Vector2 way)
    {
        if (time <= S) return speed - new Vector2(0, 6 * TopSpeed * Clock.Step * (2 * S - time) / (2 * S));
        return Vector2.Lerp(speed, Vector2.Normalize(way) * (4 * TopSpeed), Math.Min((time - S) / (5 * S), 1));
    }

    float ScaleAt(float time) => time switch
    {
        < .2f * S => 1 + time / S,
        <= .8f * S => 1.2f,
        _ => Math.Max(lastScale + (2 * S - time) / (1.2f * S) * (1.2f - lastScale), lastScale),
    };
}
