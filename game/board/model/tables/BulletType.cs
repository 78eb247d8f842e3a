namespace Loc.Models.Types;

/// <summary>The shapes of an explosion's reach.</summary>
public enum BulletType
{
    Area,
    Direction,
}
