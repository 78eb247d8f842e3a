namespace Loc;

/// <summary>The level being played: its board, its queue of work, its data, and where it stands in its life.</summary>
public sealed partial class Location
{
    const float PunchSize = .02f, PunchTime = .5f;

    LocState state = LocState.Assign;
    LocState stateBeforePause;

    public event Action<LocState>? OnChangeState;

    /// <summary>Raised when the level has been paused, or is played on.</summary>
    [Spare] public event Action? OnPauseToggle;

    /// <summary>A new level is the current one from its first moment, so that all its parts are made as its own.</summary>
    public Location()
    {
        Current = this;
        (Model, Core, View) = (new(), new(), new(this));
    }

    /// <summary>The level being played, or null; every running game has its own.</summary>
    public static Location? Current
    {
        get => Host.One<Place>().Level;
        private set => Host.One<Place>().Level = value;
    }

    public LocationGrid Grid { get; set; } = null!;
    public GridNavigation GridNavigation { get; set; } = null!;
    public StepQueue Queue { get; set; } = null!;
    public EventBus EventBus { get; set; } = null!;
    public MatchCore Core { get; }
    public DelayedActionInvoker DelayedActionInvoker { get; set; } = null!;
    public LocModel Model { get; }
    public ViewGroup View { get; }
    public GravityController GravityController { get; set; } = null!;
    public Flow Flow { get; } = new();

    /// <summary>Null while no screen shows the level: it plays on without.</summary>
    public ILocationScreen? LocScreen { get; set; }

    public LocState State
    {
        get => state;
        private set
        {
            if (state == value) return;
            state = value;
            OnChangeState.SafeInvoke(value);
            if (state is LocState.Play or LocState.Pause) OnPauseToggle.SafeInvoke();
        }
    }

    public void Play()
    {
        State = LocState.Play;
        EventBus.BeginPlay();
        LevelFlow.Current.StartLevel(Model.LocationData);
    }

    /// <summary>A booster was chosen: the board shows what it may be used on.</summary>
    public void StartUseBooster()
    {
        State = LocState.UseBooster;
        var board = View.GridPositioner.Object;
        board.PunchScale(new(PunchSize), PunchTime, 1);
        board.PunchPosition(View.GridPositioner.GetLocalUnitPointPos * PunchSize, PunchTime, 1);
        foreach (var element in Grid.GetAllElements()) element.Tweener.AnimateCanUseBooster();
    }

    public void FinishUseBooster()
    {
        StopUseBoosterAnimation();
        State = LocState.Play;
        Queue.AddIfNotContains(new CheckCompletion(), StepQueuePriority.Finalize);
    }

    /// <summary>Lets the pieces fall as soon as the queue is free, unless that comes next anyhow.</summary>
    public void FillGaps() => Queue.AddIfNotRepeat(new GravityCommand(), StepQueuePriority.Automatch);

    public void StopUseBoosterAnimation()
    {
        foreach (var element in Grid.GetAllElements()) element.Tweener.StopAnimationCanUseBooster();
    }

    /// <summary>Waits for the end of a pause. One may begin in the very step in which another wait ends, and then nothing counts.</summary>
    public Wait Resumed => Wait.Until(() => state != LocState.Pause);

    public bool CanPause() => state is LocState.Play or LocState.Lose or LocState.Win;

    public void Pause()
    {
        if (!CanPause())
        {
            Log.Error($"Pause in a wrong state: {state}");
            return;
        }
        stateBeforePause = state;
        Host.Current.Clock.Scale = 0;
        State = LocState.Pause;
    }

    /// <summary>Goes back to where the level stood when it was paused; without a pause it changes nothing.</summary>
    public void Resume()
    {
        Host.Current.Clock.Scale = 1;
        if (state == LocState.Pause) State = stateBeforePause;
    }

    /// <summary>Takes the level down, from within its own commands too: what runs now still runs to its next wait.</summary>
    public void Destroy()
    {
        Queue?.Stop();
        DelayedActionInvoker?.StopAllActions();
        if (state is LocState.Play or LocState.Pause or LocState.CompletedMode) EventBus.EndPlay();
        Host.Current.Clock.Scale = 1;
        View.ElementsPool?.Destroy();
        if (Current == this) Current = null;
    }

    sealed class Place
    {
        public Location? Level;
    }
}
