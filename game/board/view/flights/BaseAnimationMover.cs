namespace Loc.View.Animations;

/// <summary>A flying picture of a piece: to another cell, or to the goal that the piece counts for.</summary>
public class BaseAnimationMover : LocContextBehaviour
{
    const float MinMoveToGoalSoundPause = 1.5f;

    /// <summary>Above the board, where there is no goal to fly to.</summary>
    protected static readonly Vector2 NoGoal = new(0, 1200);

    Emitter dust = null!;
    double lastMoveToGoalSound = double.MinValue;

    protected int color { get; private set; }

    protected Sprite Sprite { get; private set; } = null!;

    /// <summary>The longer side of a large picture, which shrinks on its way to what fits the goal's counter.</summary>
    public int Cells { get; private set; } = 1;

    /// <summary>Raised once when the flight has ended, however that came about.</summary>
    public event Action? OnMoveComplete;

    /// <summary>The kind of piece that is seen.</summary>
    public ElementType type { get; init; }

    public int SortingOrder
    {
        get => Sprite.Order;
        set => (Sprite.Order, dust.Order) = (value, value - 1);
    }

    public void SetColor(int color)
    {
        this.color = color;
        ShowPicture(color);
    }

    public void SetSize(GridSizer sizer)
    {
        if (type == ElementType.BackCollectable) Cells = Math.Max(sizer.Size.X, sizer.Size.Y);
        ShowPicture((int)sizer.ComplexElementType - 1);
    }

    /// <summary>Counters and all else that stands around the board would cover the flight.</summary>
    public void RiseOverScreen() =>
        SortingOrder = Math.Max((Loc.LocScreen?.SortingOrder ?? 0) + 5, SortingHelper.GetSortingOrder(Layer.Blocker, 5));

    /// <summary>Flies to a cell and shrinks away there.</summary>
    /// <param name="isComplete">The flight is over then.</param>
    public Sequence Tween(Point to, float duration, bool isComplete)
    {
        SortingOrder = SortingHelper.GetSortingOrder(to.Layer, 0);
        var flight = new Sequence(Object)
            .Append(Object.MoveTo(to.ToVector(), duration).Eased(Ease.InQuad))
            .Append(Object.ScaleTo(0, duration * .2f).Eased(Ease.InQuad));
        if (isComplete) flight.Then(Complete);
        return flight;
    }

    /// <summary>Flies to the counter of a goal.</summary>
    /// <param name="moveToCenter">First gathers in the central point, with the other pieces of its match.</param>
    public virtual void MoveToGoal(int num, bool moveToCenter, Point centerPosition)
    {
        MakeSoundAndParticles();
        Run(Leave(new(this, FindGoal(num), leftwards: centerPosition.X > Loc.Grid.SizeX / 2), moveToCenter ? centerPosition : null));
    }

    public virtual void MoveOutSide(Point startPoint) { }

    /// <summary>The flight has come to its goal.</summary>
    public void Complete()
    {
        if (!Object.IsOn) return;
        Destroy();
        Loc.LocScreen?.RefreshGoals();
    }

    /// <summary>Ends the flight; the object is free for the next one.</summary>
    public new void Destroy()
    {
        Object.Host.Tweens.KillOf(Object);
        Object.IsOn = false;
    }

    protected Vector2 FindGoal(int num) => Loc.LocScreen?.GetGoalPosition(num) ?? NoGoal;

    protected void Sparkle() => dust.Play();

    protected void MakeSoundAndParticles()
    {
        Sparkle();
        var now = Object.Host.Clock.Time;
        if (now - lastMoveToGoalSound < MinMoveToGoalSoundPause) return;
        lastMoveToGoalSound = now;
        Media.PlayFlyToTask(Loc.Grid.PanOf(Point.FromVector(Object.Position)));
    }

    protected override void OnCreated()
    {
        Sprite = new SceneObject("Picture", Object).Add<Sprite>();
        if (type == ElementType.Jelly) Sprite.Size = new(LocConfig.CellSize * .6f);
        dust = Object.Add(StarDust.Make());
    }

    protected override void OnEnabled()
    {
        SetColor(0);
        SortingOrder = SortingHelper.GetSortingOrder(Layer.Match, 0);
        (Object.Scale, Object.Rotation) = (Vector2.One, 0);
    }

    protected override void OnDisabled()
    {
        var listeners = OnMoveComplete;
        OnMoveComplete = null;
        listeners.SafeInvoke();
    }

    /// <summary>One after another, so that they are seen as many, and hide nothing for long.</summary>
    IEnumerator<Wait> Leave(GoalFlight flight, Point? center)
    {
        if (Host.One<Departures>().TakeTurn() is > 0 and var pause) yield return Wait.Seconds(pause);
        if (center is { } meeting) Tween(meeting, LocConfig.StepTime * .5f, false).Then(() => Run(flight.Fly()));
        else yield return Wait.For(flight.Fly());
    }

    /// <summary>
    /// What flies to a goal looks like that: of a basket only one of its sweets, and of honey the comb that a piece no longer hides.
    /// </summary>
    void ShowPicture(int index) => Sprite.Name = PieceTable.Of(type) is { CanFlyToGoal: true, GoalPicture: { } picture }
        ? picture
        : Host.One<SpritesPool>().GetElementSprite(type, index) ?? Sprite.Name;
}
