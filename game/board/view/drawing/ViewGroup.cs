namespace Loc.View;

/// <summary>What the level shows besides its pieces. The build of the level fills it.</summary>
public sealed class ViewGroup
{
    /// <summary>All pieces, bullets and effects; its container carries the level's queue, bus and controllers as well.</summary>
    public PoolsCache ElementsPool { get; set; } = null!;
    public ViewGroup() => Host.One<BoardTemplates>();

    public DecorGrid DecorGrid { get; } = new();

    /// <summary>The pieces that are on their way to the cells that they hold already.</summary>
    public List<Element> MovingElements { get; } = [];
}
