namespace Loc.Models.Config;

/// <summary>The points for everything that scores. Those for a piece stand with its kind.</summary>
public sealed class ScoringConfig
{
    public const int AreaExplosionScore = 300;
    public const int SuperModeCreateScore = 5000;
    public const int FastCompleteBombScore = 500;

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

    public int GetDestroyScore(ElementType type) => PieceTable.Of(type)?.DestroyScore ?? 0;

    /// <param name="health">The hit points that are left.</param>
    public int GetHitScore(ElementType type, int health) => IsValid(type, health) ? PieceTable.Of(type)?.HitScore ?? 0 : 0;

    public int GetMatchHitScore(ElementType type, int health) => IsValid(type, health) ? PieceTable.Of(type)?.MatchScore.AtOrLast(health) ?? 0 : 0;

    public int GetGyperExplosionScore(GyperExplosionType type) => gyperReactionScore.GetValueOrDefault(type);

    /// <summary>The sooner a piece is collected, the more it brings.</summary>
    public int GetDropDownScore(int steps) => dropDownScores[Math.Clamp(steps, 0, dropDownScores.Length - 1)];

    static bool IsValid(ElementType type, int health)
    {
        if (health >= 0) return true;
        Log.Error($"TryGetScore error.  Type = {type}   Health = {health}");
        return false;
    }
}
