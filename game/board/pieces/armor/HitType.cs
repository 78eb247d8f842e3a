namespace Loc.View.Elements.Controllers.Armor;

public enum HitType
{
    /// <summary>Aimed at the cell itself.</summary>
    Dirrect = 0,

    /// <summary>What a match gives to the cells beside it.</summary>
    Wave = 1,

    /// <summary>Removes the piece whatever it has left, with score.</summary>
    ForceKill = 2,

    /// <summary>Removes the piece without score; goals still count it.</summary>
    UndetectableKill = 3,
}
