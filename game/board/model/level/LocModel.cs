namespace Loc.Models;

/// <summary>The data of the level being played. What the build of the level fills in is there from then on.</summary>
public sealed class LocModel
{
    public LocConfig Config { get; } = new();
    [Spare] public ActiveData<GravityDirection> DefaultGravity { get; set; } = new(GravityDirection.Down);
    public Painter Painter { get; set; } = null!;
    public SpawnRestrictions SpawnRestrictions { get; set; } = null!;
    public Score Score { get; set; } = null!;
    public LocGoalsList Goals { get; set; } = null!;

    /// <summary>The budget of moves or time.</summary>
    public Completion Completion { get; set; } = null!;
    public LocProgress Progress { get; } = new();

    /// <summary>The catalogue's entry of this level.</summary>
    public LocationData LocationData { get; set; } = null!;

    /// <summary>The schedule of the latest fall.</summary>
    public GridTimeTable GridTimeTable { get; set; } = null!;

    /// <summary>What goes off once the board has settled.</summary>
    public List<ExplosionCommand> PostponedExplosions { get; } = [];

    /// <summary>The cells that flying parts are on their way to, so that each finds one of its own. A cell may be listed twice.</summary>
    public List<Point> ForbiddenPoints { get; } = [];

    public TipModel? TipsModel { get; set; }
    public BoosterType SelectedBooster { get; set; }

    /// <summary>How many rewarded videos the continue offer has shown in this level.</summary>
    public int PrefailVideoWathedCount { get; set; }
}
