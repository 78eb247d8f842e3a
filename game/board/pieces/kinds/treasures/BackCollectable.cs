namespace Loc.View.Elements.Assemblies;

/// <summary>A treasure under the ground, which is found when all its cells are cleared.</summary>
public sealed class BackCollectable : Element
{
    protected override void SetUp()
    {
        Attach<ETweener>();
        Attach<TreasureERenderer>();
        Attach<StaticArmor>();
        Attach<Coordinator>();
        Attach<Directioner>();
        Attach<GridSizer>();
        Attach<StaticEInput>();
    }
}
