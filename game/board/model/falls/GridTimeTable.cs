namespace Loc.Core.GridWorks;

/// <summary>
/// The schedule of one fall: for each cell the tick until which it is busy. Pieces that fall into one column queue behind
/// each other by it, and get faster the longer they fall.
/// </summary>
public sealed class GridTimeTable(Point size) : Base2DGrid<int>(size)
{
    public const int TICKS_IN_GAP = 8;
    public const int TICKS_IN_FAST_MOVE = 12;
    public const int MAX_TICKS_IN_MOVE = 20;
    public const int MIN_TICKS_IN_MOVE = 10;
    public const int MAX_TICKS_IN_DIAGONAL_MOVE = 38;
    public const int MIN_TICKS_IN_DIAGONAL_MOVE = 20;

    /// <summary>The length of a tick, in step times.</summary>
    public const float TICK_DURATION = .018f;

    readonly double timeTableStartTime = Host.Current.Clock.Time;

    /// <summary>The length of a tick in seconds.</summary>
    public static float TickSeconds => TICK_DURATION * LocConfig.StepTime;

    /// <summary>Seconds until a tick of this table; below 0 when it has passed.</summary>
    public float SecondsUntil(int tick) => (tick - GetCurrentTick()) * TickSeconds;

    public int GetCurrentTick() => (int)((Host.Current.Clock.Time - timeTableStartTime) / TickSeconds);

    public void UpdateTime(Point point, int time) => this[point] = Math.Max(this[point], time);

    public void UpdateTimeFromNow(Point point, int delay) => UpdateTime(point, GetCurrentTick() + delay);

    public static int GetTicksInMove(int moveIndex) => Math.Max(MIN_TICKS_IN_MOVE, MAX_TICKS_IN_MOVE - 2 * moveIndex);

    public static int GetTicksInDiagonalMove(int moveIndex) => Math.Max(MIN_TICKS_IN_DIAGONAL_MOVE, MAX_TICKS_IN_DIAGONAL_MOVE - 2 * moveIndex);
}
