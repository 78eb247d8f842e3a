namespace Loc.View.Elements.Assemblies;

/// <summary>A light that waits to be lit.</summary>
public sealed class LighterElement : Element
{
    protected override void SetUp()
    {
        Attach<ETweener>();
        Attach<ERenderer>();
        Attach<TriggerArmor>().Initialize(1);
        Attach<TriggerEInput>();
    }
}
