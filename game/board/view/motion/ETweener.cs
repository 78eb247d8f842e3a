namespace Loc.View.Elements;

/// <summary>
/// Shows how the piece gets where the rules have put it, and tells which cells it passes on its way.
/// It never decides where a piece belongs.
/// </summary>
public sealed class ETweener : ElementContextBehaviour
{
    const float BASE_BOUNCE_TIME = .24f;
    const float BASE_BOUNCE_DISTANCE = .1f;

    const float RefusalAngle = 10, RefusalSeconds = .25f;

    /// <summary>A fall of one cell flattens the piece so much, a high one up to the most.</summary>
    const float SquashPerStep = .035f, MostSquash = .16f;

    /// <summary>How much of a landing the piece below feels, and those at its sides.</summary>
    const float NodBelow = .7f, NodBeside = .4f;

    /// <summary>Seconds between the sounds of two landings.</summary>
    const float SoundGap = .1f;

    readonly Queue<MoveWay> waysQueue = [];
    readonly Action onWayComplete;
    readonly Action onBounceComplete;
    Tween? fall;
    Tween? move;
    Tween? bounce;
    Tween? jump;
    Tween? hint;
    Tween? wiggle;

    /// <summary>Seconds of a neighbour's jump before its factors.</summary>
    public static float BASE_JUMP_TIME => .5f / LocConfig.TimeScale;

    /// <summary>Raised when the moving piece has reached another cell.</summary>
    [Spare] public event Action<Element>? OnIntermidietePositionChange;

    /// <summary>Raised once for a new piece, when it first reaches a cell of the board.</summary>
    public event Action<Element>? OnEnterOnField;

    public ETweener() => (onWayComplete, onBounceComplete) = (OnWayComplete, OnBounceComplete);

    /// <summary>Set for a piece that comes in from outside, until it has entered.</summary>
    public bool WasSpawned { get; set; }

    /// <summary>The piece wobbles for a hint.</summary>
    public bool HintPlayed => hint is { IsOver: false };

    public bool IsAnimatingWay => waysQueue.Count > 0;

    /// <summary>The last cell that the piece has reached, as it is seen.</summary>
    public Point IntermidiatePosition { get; private set; } = new(-1, -1);

    public Point GetClosestPoint() => Point.FromVector(Object.Position).ToLayer(Element.Point.Layer);

    public void AddWay(MoveWay way)
    {
        Raise();
        waysQueue.Enqueue(way);
        if (waysQueue.Count > 1) return;
        Loc.View.MovingElements.Add(Element);
        Play(way);
    }

    /// <summary>Puts the piece on its cell at once.</summary>
    public void ApplyPosition()
    {
        StopTravel();
        Object.Position = Element.Point.ToVector();
        IntermidiatePosition = Element.Point;
        Settle();
    }

    public void ApplyPosition(float duration, Func<float, float> ease) => MoveTo(duration, Element.Point, ease);

    public void MoveTo(float duration, Point point, Func<float, float> ease)
    {
        var start = Object.Position;
        StopTravel();
        Object.Position = start;
        // The end of a move before would put the piece below the others again.
        move?.Kill(atEnd: true);
        Raise();
        move = Object.MoveTo(point.ToVector(), duration).Eased(ease).Then(OnMoveComplete);
    }

    /// <summary>Gives way to a push, and comes back.</summary>
    /// <returns>Null when the piece stands fast.</returns>
    public Tween? JumpInDirection(Vector2 direction, float timeScale)
    {
        if (!Element.Kind.GivesWay) return null;
        StopBounce();
        StopHint();
        return jump = Object.Host.Tweens.Add(new JumpTween(Object, direction, BASE_JUMP_TIME / timeScale)).Named(this);
    }

    /// <summary>Shakes its head: the piece can't go where the player wants it.</summary>
    public void Refuse() => Object.PunchRotation(RefusalAngle, RefusalSeconds, swings: 3);

    public void StopBounce()
    {
        if (bounce is not { IsOver: false }) return;
        bounce.Kill(atEnd: true);
        Settle();
    }

    /// <summary>Leans once in the direction of a hinted move, the piece that would move more than the others.</summary>
    /// <returns>Null while hints are paused.</returns>
    public Tween? AnimateHint(Point direction, bool main)
    {
        var hints = Loc.View.HintTweeners;
        if (hints.ArePaused) return null;
        var (cell, lean, part) = (Element.Point.ToVector(), main ? .12f : .06f, .16f * AnimationsConfig.HintDuration);
        var squash = Vector2.One - direction.Abs() * (.8f * lean);
        hint = new Sequence(Object)
            .Wait(.1f * AnimationsConfig.HintDuration)
            .Append(Object.MoveTo(cell + direction * (lean * LocConfig.CellSize), part).Eased(Ease.Linear))
            .Join(Object.ScaleTo(squash, part).Eased(Ease.Linear))
            .Append(Object.MoveTo(cell, part).Eased(Ease.Linear))
            .Join(Object.ScaleTo(1, part).Eased(Ease.Linear));
        hints.Playing.Add(this);
        return hint;
    }

    public void AnimateSelect()
    {
        hint = new Sequence(Object)
            .Append(Object.ScaleTo(1.2f, .2f).Eased(Ease.Linear))
            .Append(Object.ScaleTo(1, .2f).Eased(Ease.Linear));
        Loc.View.HintTweeners.Playing.Add(this);
    }

    /// <summary>Wiggles without end when the armed booster may be used on the piece.</summary>
    public void AnimateCanUseBooster()
    {
        if (Element.Input is not { CanUseBooster: true }) return;
        StopAnimationCanUseBooster();
        var angle = Element.Colorizer != null ? 5 : 2;
        wiggle = new Sequence(Object)
            .Append(Object.PunchRotation(angle, .25f, swings: 1))
            .Append(Object.PunchRotation(-angle, .25f, swings: 1))
            .Repeat();
    }

    public void StopAnimationCanUseBooster() => wiggle?.KillAtStart();

    public static float GetRotationByDirection(Directions direction) => (int)direction * -90;

    /// <summary>For pictures that point down.</summary>
    public static float GetRotationByGravity(GravityDirection gravity) => gravity switch
    {
        GravityDirection.Up => 180,
        GravityDirection.Left => -90,
        GravityDirection.Right => 90,
        _ => 0,
    };

    /// <summary>Ends every movement; the piece stands on its cell as if nothing had been.</summary>
    public void StopAllTweeners()
    {
        StopWay();
        Object.Host.Tweens.KillOf(Object);
        Object.Scale = Vector2.One;
        Object.Rotation = 0;
        Object.Tilt = Vector2.Zero;
        Element.Renderer.Mask = null;
        Object.Position = Element.Point.ToVector();
    }

    public override void OnRemove()
    {
        base.OnRemove();
        StopAllTweeners();
        IntermidiatePosition = Element.Point;
        Object.Position = Vector2.Zero;
        WasSpawned = false;
    }

    /// <summary>The piece stands on its cell as if it had not wobbled. Where it was as it began may be another place by now.</summary>
    internal void StopHint()
    {
        if (!HintPlayed) return;
        hint!.Kill();
        (Object.Position, Object.Scale) = (Element.Point.ToVector(), Vector2.One);
    }

    /// <summary>The way that is being played begins, after its wait.</summary>
    internal void SetOff()
    {
        StopHint();
        StopBounce();
        Raise();
    }

    /// <summary>Called by the way that is being played, each time that the piece has come to a cell of it.</summary>
    internal void Reach(Point cell)
    {
        if (IntermidiatePosition == cell) return;
        IntermidiatePosition = cell;
        OnIntermidietePositionChange.SafeInvoke(Element);
        if (!WasSpawned || !Loc.Grid.Contains(cell)) return;
        WasSpawned = false;
        OnEnterOnField.SafeInvoke(Element);
    }

    /// <summary>Something else says now where the piece is to be. What went on moving it would leave it beside that place.</summary>
    void StopTravel()
    {
        StopHint();
        StopWay();
        StopBounce();
        StopJumps();
    }

    /// <summary>They add to where the piece is, so a move that puts it onto its cell can't let them go on.</summary>
    void StopJumps() => Object.Host.Tweens.Kill(this, atEnd: true);

    void StopWay()
    {
        if (!IsAnimatingWay) return;
        Loc.View.MovingElements.Remove(Element);
        waysQueue.Clear();
        fall!.Kill();
        (Object.Scale, Object.Tilt, Element.Renderer.Mask) = (Vector2.One, Vector2.Zero, null);
    }

    void Raise() => Element.Renderer.SortingOrder = SortingHelper.GetSortingOrder(Element.Point.Layer, 1);

    void Settle() => Element.Renderer.SortingOrder = SortingHelper.GetSortingOrder(Element.Point.Layer, 0);

    void OnMoveComplete()
    {
        IntermidiatePosition = GetClosestPoint();
        Settle();
    }

    void Play(MoveWay way)
    {
        if (!Loc.Grid.IsOnField(way[0].Position)) Object.Position = way[0].Position.ToVector();
        var wait = Math.Max(0, Loc.Model.GridTimeTable.SecondsUntil(way[0].Tick));
        fall = Object.Host.Tweens.Add(new WayTween(Loc, this, way, wait)).Then(onWayComplete);
    }

    void OnWayComplete()
    {
        var way = waysQueue.Dequeue();
        if (waysQueue.TryPeek(out var next))
        {
            Play(next);
            return;
        }
        Loc.View.MovingElements.Remove(Element);
        if (way.Count > 1) Bounce(way);
        else Settle();
    }

    /// <summary>The longer the piece has gone straight ahead, the deeper it bounces.</summary>
    void Bounce(MoveWay way)
    {
        var step = way[^1].Position - way[^2].Position;
        var steps = 1;
        for (var i = 0; i < way.Count - 2; i++)
            if (way[i + 1].Position - way[i].Position == step) steps++;
        var depth = step * (LocConfig.CellSize * BASE_BOUNCE_DISTANCE * MathF.Pow(steps, .25f));
        var beat = BASE_BOUNCE_TIME * LocConfig.StepTime * MathF.Pow(steps, .2f);
        var squash = Math.Min(SquashPerStep * steps, MostSquash);
        Media.FallDownSound.Play(SoundGap, pan: Loc.Grid.PanOf(Element.Point));
        StopJumps();
        bounce = Object.Host.Tweens.Add(new BounceTween(Object, way[^1].Position.ToVector(), depth, beat, squash)).Then(onBounceComplete);
        Nudge(step, NodBelow);
        Nudge(step.ToOrtho(), NodBeside);
        Nudge(-step.ToOrtho(), NodBeside);

        void Nudge(Point side, float share)
        {
            var near = Element.Point + side;
            if (Loc.Grid.Exist(near)) Loc.Grid[near]?.Tweener.Nod(depth * share, beat, squash * share);
        }
    }

    /// <summary>Feels how another piece lands. What moves already, or is too heavy, does not.</summary>
    void Nod(Vector2 depth, float beat, float squash)
    {
        if (!Element.Kind.GivesWay || IsAnimatingWay || HintPlayed || bounce is { IsOver: false } || move is { IsOver: false }
            || jump is { IsOver: false } || Object.Scale != Vector2.One)
            return;
        bounce = Object.Host.Tweens.Add(new BounceTween(Object, Element.Point.ToVector(), depth, beat, squash));
    }

    void OnBounceComplete() => Settle();
}
