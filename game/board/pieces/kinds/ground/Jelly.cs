namespace Loc.View.Elements.Assemblies;

/// <summary>Lies under a piece until something hits its cell.</summary>
public sealed class Jelly : Element
{
    protected override void SetUp()
    {
        Attach<ETweener>();
        Attach<ERenderer>();
        Attach<EInput>().swipeEnabled = false;
        Attach<JellyArmor>().Initialize(1);
    }
}
