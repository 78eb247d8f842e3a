namespace Loc.Models.Config;

/// <summary>The points for everything that scores. What a table doesn't name scores nothing.</summary>
public sealed class ScoringConfig
{
    public const int AreaExplosionScore = 300;
    public const int SuperModeCreateScore = 5000;
    public const int FastCompleteBombScore = 500;

    static readonly Dictionary<ElementType, int> destroyScore = new()
    {
        [ElementType.SpinShooter] = 100,
        [ElementType.FlyBomb] = 250,
        [ElementType.RowBomb] = 300,
        [ElementType.ColumnBomb] = 300,
        [ElementType.AreaBomb] = 300,
        [ElementType.ColorBomb] = 500,
    };

    /// <summary>For hits by bombs and the like: the points by the hit points that are left, the last ones for all higher numbers.</summary>
    static readonly Dictionary<ElementType, int[]> hitScore = new()
    {
        [ElementType.Simple] = [50],
        [ElementType.Jelly] = [100],
        [ElementType.Form] = [200],
        [ElementType.MovableBlocker] = [100],
        [ElementType.SimpleBlocker] = [75],
        [ElementType.Lighter] = [150],
        [ElementType.StaticSpinShooter] = [150],
        [ElementType.SideVulnerable] = [150],
        [ElementType.WakeUpBlocker] = [150],
        [ElementType.BlockerLock] = [100],
        [ElementType.ElementsBasketBlocker] = [150],
    };

    /// <summary>The same for hits by a match beside the element.</summary>
    static readonly Dictionary<ElementType, int[]> matchScore = new()
    {
        [ElementType.Jelly] = [150],
        [ElementType.MovableBlocker] = [200],
        [ElementType.SimpleBlocker] = [300, 250, 200, 150, 100],
        [ElementType.Lighter] = [300],
        [ElementType.StaticSpinShooter] = [300],
        [ElementType.SideVulnerable] = [300],
        [ElementType.WakeUpBlocker] = [300],
        [ElementType.BlockerLock] = [100],
        [ElementType.ElementsBasketBlocker] = [300],
    };

    static readonly Dictionary<GyperExplosionType, int> gyperReactionScore = new()
    {
        [GyperExplosionType.AREA_AREA] = 600,
        [GyperExplosionType.AREA_DIRECTION] = 600,
        [GyperExplosionType.AREA_COLOR] = 800,
        [GyperExplosionType.AREA_FLY] = 550,
        [GyperExplosionType.DIRECTION_DIRECTION] = 600,
        [GyperExplosionType.DIRECTION_COLOR] = 800,
        [GyperExplosionType.DIRECTION_FLY] = 550,
        [GyperExplosionType.COLOR_COLOR] = 1000,
        [GyperExplosionType.COLOR_FLY] = 750,
        [GyperExplosionType.FLY_FLY] = 500,
    };

    static readonly int[] dropDownScores = [1500, 1000, 800, 750, 700, 650, 600, 550, 500];

    public int GetMatchScore(byte count) => count * (count * 25 + 25);

    public int GetDestroyScore(ElementType type) => destroyScore.GetValueOrDefault(type);

    public int GetHitScore(ElementType type, int health) => TryGetScore(hitScore, type, health);

    public int GetMatchHitScore(ElementType type, int health) => TryGetScore(matchScore, type, health);

    public int GetGyperExplosionScore(GyperExplosionType type) => gyperReactionScore.GetValueOrDefault(type);

    /// <summary>The sooner a piece is collected, the more it brings.</summary>
    public int GetDropDownScore(int steps) => dropDownScores[Math.Clamp(steps, 0, dropDownScores.Length - 1)];

    static int TryGetScore(Dictionary<ElementType, int[]> table, ElementType type, int health)
    {
        if (health >= 0) return table.TryGetValue(type, out var scores) ? scores[Math.Min(health, scores.Length - 1)] : 0;
        Log.Error($"TryGetScore error.  Type = {type}   Health = {health}");
        return 0;
    }
}
