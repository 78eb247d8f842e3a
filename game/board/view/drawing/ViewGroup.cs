namespace Loc.View;

/// <summary>What the level shows besides its pieces. The build of the level fills it.</summary>
public sealed class ViewGroup
{
    readonly Location loc;
    CellSelectorView? selector;

    public ViewGroup(Location loc)
    {
        this.loc = loc;
        Host.One<BoardTemplates>();
    }

    /// <summary>All pieces, bullets and effects; its container carries the level's queue, bus and controllers as well.</summary>
    public PoolsCache ElementsPool { get; set; } = null!;

    /// <summary>Stands on the same object, and so places everything on the board.</summary>
    public GridPositioner GridPositioner { get; set; } = null!;
    public GridShaker GridShaker { get; set; } = null!;
    public Effector Effector { get; } = new();
    public DragonBonesAnimator Effects { get; } = new();
    public ElementAnimationCenter AnimationCenter { get; } = new();
    public StaticAnimator Animator => field ??= Add<StaticAnimator>();
    public DecorGrid DecorGrid { get; } = new();

    public BackCellsGrid BackCellsGrid { get; } = new();
    public Entrances Entrances { get; } = new();

    public CellSelectorView SelectorView => selector ??= Add<CellSelectorView>();

    /// <summary>Follows the piece that is swapped.</summary>
    public CellSelectedShadow ActiveShadow => field ??= Add<CellSelectedShadow>();
    public CellErrorView CellErrorView => field ??= Add<CellErrorView>();

    /// <summary>Ends at the line round the board.</summary>
    public Mask Rim => field ??= MakeRim(.06f);

    /// <summary>Leaves room for a blast at the edge, but not for another row of cells.</summary>
    public Mask OuterRim => field ??= MakeRim(.45f);

    /// <summary>The cells of the move that is hinted at now.</summary>
    public List<HintCellView> HintViews { get; } = [];

    /// <summary>The wobbles of the hinted pieces.</summary>
    internal HintTweeners HintTweeners { get; } = new();

    internal BoardScales Scales { get; } = new();

    /// <summary>Null while no step of the tutorial is shown.</summary>
    public ITipsDialog? TipDialog { get; set; }

    /// <summary>The pieces that are on their way to the cells that they hold already.</summary>
    public List<Element> MovingElements { get; } = [];

    /// <summary>Shows a possible move until the returned action is called.</summary>
    public Action ShowHint(HintData hint) => new BoardHint(hint).Hide;

    /// <summary>Lets the points rise from the cell that brought them.</summary>
    public void ShowScore(int points, Point point)
    {
        if (Host.Current.IsWatched) Effector.ScoreText.ShowAnimation(points, point, 0);
    }

    public void HideSelection() => selector?.IsActive = false;

    /// <param name="overhang">In cells.</param>
    Mask MakeRim(float overhang)
    {
        var (rim, size) = (new SceneObject("Rim", ElementsPool.Container), new Vector2(loc.Grid.SizeX, loc.Grid.SizeY));
        rim.Lay().Size = (size + new Vector2(2 * overhang)) * LocConfig.CellSize;
        rim.Position = (size - Vector2.One) / 2 * LocConfig.CellSize;
        return rim.Add<Mask>();
    }

    T Add<T>() where T : Component, new() => new SceneObject(typeof(T).Name, ElementsPool.Container).Add<T>();
}
