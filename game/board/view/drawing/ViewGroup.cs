namespace Loc.View;

/// <summary>What the level shows besides its pieces. The build of the level fills it.</summary>
public sealed class ViewGroup
{
    /// <summary>All pieces, bullets and effects; its container carries the level's queue, bus and controllers as well.</summary>
    public PoolsCache ElementsPool { get; set; } = null!;

    /// <summary>Stands on the same object, and so places everything on the board.</summary>
    public GridPositioner GridPositioner { get; set; } = null!;
    public GridShaker GridShaker { get; set; } = null!;

    /// <summary>Null while no step of the tutorial is shown.</summary>
    public ITipsDialog? TipDialog { get; set; }

    public ViewGroup() => Host.One<BoardTemplates>();

    public DecorGrid DecorGrid { get; } = new();

    /// <summary>The pieces that are on their way to the cells that they hold already.</summary>
    public List<Element> MovingElements { get; } = [];
}
