namespace Loc.View.Elements.Controllers;

/// <summary>Lets a blocker grow, up to six hit points.</summary>
public sealed class Gainer : ElementContextBehaviour
{
    const int Most = 6;

    public void Gain()
    {
        if (Element.Armor is not { Hp: < Most } armor) return;
        armor.Gain();
        Effects.ShowGrowth(Element);
    }
}
