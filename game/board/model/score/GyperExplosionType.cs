namespace Loc.Models.Types;

/// <summary>The combinations of two bombs.</summary>
public enum GyperExplosionType
{
    AREA_AREA = 1,
    AREA_DIRECTION = 2,
    AREA_COLOR = 3,
    AREA_FLY = 4,
    DIRECTION_DIRECTION = 5,
    DIRECTION_COLOR = 6,
    DIRECTION_FLY = 7,
    COLOR_COLOR = 9,
    COLOR_FLY = 10,
    FLY_FLY = 11,
}
