namespace Loc.View.Elements.Assemblies;

/// <summary>Gives its cell a gravity of its own. Only the level editor shows it.</summary>
public sealed class Gravitation : Element
{
    protected override void SetUp()
    {
        Attach<ETweener>();
        Attach<ERenderer>().IsSpriteEnabled = false;
        Attach<PassiveArmor>();
        Attach<Forcer>();
    }
}
