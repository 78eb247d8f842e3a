namespace Loc.View.Elements;

/// <summary>
/// A piece of the board: a pooled scene object whose behaviour lies in its components. Its kind attaches them once, when the object is made;
/// from then on every notice reaches them in that order. Roles that a kind does not have are null.
/// </summary>
public abstract class Element : LocContextBehaviour
{
    static readonly Point Nowhere = new(-1, -1);

    readonly List<ElementContextBehaviour> parts = [];

    /// <summary>The path of the template that the object was made from.</summary>
    public string Path { get; set; } = "";

    /// <summary>The slot of the grid that holds the element; (-1, -1) while it is not on the board.</summary>
    public Point Point { get; set; } = Nowhere;
    public ElementType Type { get; private set; }

    /// <summary>What holds for all pieces of its type.</summary>
    public PieceKind Kind
    {
        get;
        internal set
        {
            field = value;
            Type = value.Type;
        }
    } = null!;

    /// <summary>
    /// Counts the times that this object was put on a board. Work that outlives a piece can tell by it whether another has taken its place.
    /// </summary>
    public int Placement { get; private set; }

    public EInput? Input { get; set; }
    public Colorizer? Colorizer { get; private set; }

    /// <summary>Without it the piece stays where it is: a lock takes it away from the piece that it holds.</summary>
    public Graviton? Graviton { get; set; }
    public ETweener Tweener { get; private set; } = null!;
    public ERenderer Renderer { get; private set; } = null!;
    public BaseArmor? Armor { get; private set; }
    public Exploader? Exploader { get; private set; }
    [Spare] public Spreader? Spreader { get; private set; }
    public Gainer? Gainer { get; private set; }
    [Spare] public ExplosionBlocker? ExplosionBlocker { get; private set; }
    public Forcer? Forcer { get; private set; }
    public MoverBase? Mover { get; private set; }
    public Directioner? Directioner { get; private set; }
    public AreaBombAnimator? Animator { get; private set; }
    public GridSizer? Sizer { get; private set; }
    public Coordinator? Coordinator { get; private set; }

    /// <summary>Attaches the components of its kind.</summary>
    protected abstract void SetUp();

    protected override void OnCreated() => SetUp();

    /// <summary>Attaches a component and keeps it in the field of its role.</summary>
    protected T Attach<T>() where T : ElementContextBehaviour, new()
    {
        var part = Object.Add<T>();
        parts.Add(part);
        switch (part)
        {
            case EInput input: Input = input; break;
            case Colorizer colorizer: Colorizer = colorizer; break;
            case Graviton graviton: Graviton = graviton; break;
            case ETweener tweener: Tweener = tweener; break;
            case ERenderer renderer: Renderer = renderer; break;
            case BaseArmor armor: Armor = armor; break;
            case Exploader exploader: Exploader = exploader; break;
            case Spreader spreader: Spreader = spreader; break;
            case Gainer gainer: Gainer = gainer; break;
            case ExplosionBlocker blocker: ExplosionBlocker = blocker; break;
            case Forcer forcer: Forcer = forcer; break;
            case MoverBase mover: Mover = mover; break;
            case Directioner directioner: Directioner = directioner; break;
            case AreaBombAnimator animator: Animator = animator; break;
            case GridSizer sizer: Sizer = sizer; break;
            case Coordinator coordinator: Coordinator = coordinator; break;
        }
        return part;
    }

    /// <summary>The piece has been put on the board.</summary>
    public void OnAdd()
    {
        Placement++;
        foreach (var part in parts) part.OnAdd();
    }

    /// <summary>Takes leave of the board and frees the scene object for the next piece; nothing is destroyed for good.</summary>
    public new void Destroy()
    {
        OnRemove();
        Object.IsOn = false;
    }

    /// <summary>Leaves the board unseen and uncounted: no hit, no goal, no score.</summary>
    public void TakeOff()
    {
        Loc.Grid[Point] = null;
        Destroy();
    }

    public void OnRemove()
    {
        Point = Nowhere;
        foreach (var part in parts) part.OnRemove();
    }

    /// <summary>The piece stands in another cell now.</summary>
    public void OnPositionChange()
    {
        foreach (var part in parts) part.OnPositionChange();
    }

    /// <summary>A move begins; without success it is a swap that goes back.</summary>
    public void CycleStart(bool success)
    {
        foreach (var part in parts) part.OnCycleStart(success);
    }

    public void CycleEnd()
    {
        foreach (var part in parts) part.OnCycleEnd();
    }
}
