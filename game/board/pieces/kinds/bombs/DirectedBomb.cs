namespace Loc.View.Elements.Abstract;

/// <summary>Explodes along a line.</summary>
public abstract class DirectedBomb(Point direction) : Bomb
{
    /// <summary>A step along the line.</summary>
    public Point Direction { get; } = direction;

    public static bool IsDirectedType(ElementType type) => type is ElementType.ColumnBomb or ElementType.RowBomb;

    public static ElementType GetOtherType(ElementType type) => type == ElementType.ColumnBomb ? ElementType.RowBomb : ElementType.ColumnBomb;

    /// <summary>The bomb that a figure leaves which lies this way.</summary>
    public static ElementType GetTypeFromRotation(FigureRotation rotation) =>
        rotation is FigureRotation.Rotation0 or FigureRotation.Rotation180 ? ElementType.RowBomb : ElementType.ColumnBomb;

    protected override void SetUp()
    {
        Attach<EInput>();
        Attach<Graviton>();
        Attach<ETweener>();
        Attach<ERenderer>();
        Attach<Colorizer>();
        Attach<BombArmor>().Initialize(1);
        Attach<Exploader>().Initialize(new DirectedExplosionCommand(this));
    }
}
