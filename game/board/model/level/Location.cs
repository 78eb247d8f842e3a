namespace Loc;

/// <summary>The level being played: its board, its queue of work, its data, and where it stands in its life.</summary>
public sealed class Location
{
    LocState state = LocState.Assign;

    public event Action<LocState>? OnChangeState;

    /// <summary>Raised when the level has been paused, or is played on.</summary>
    public event Action? OnPauseToggle;

    public LocationGrid Grid { get; set; } = null!;
    public GridNavigation GridNavigation { get; set; } = null!;
    public StepQueue Queue { get; set; } = null!;
    public EventBus EventBus { get; set; } = null!;
    public MatchCore Core { get; } = new();
    public DelayedActionInvoker DelayedActionInvoker { get; set; } = null!;
    public LocModel Model { get; } = new();
    public ViewGroup View { get; } = new();
    public GravityController GravityController { get; set; } = null!;
    public Flow Flow { get; } = new();

    public LocState State
    {
        get => state;
        private set
        {
            if (state == value) return;
            state = value;
            OnChangeState?.Invoke(value);
            if (state is LocState.Play or LocState.Pause) OnPauseToggle?.Invoke();
        }
    }
}
