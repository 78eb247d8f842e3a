namespace StateMachine;

/// <summary>Runs one state after another. A state is left when it asks for the next one, when its work has ended, or by force.</summary>
[Spare]
public sealed class StateMachine(Dictionary<Type, IState> states) : IStateMachine
{
    IState? state;
    IState? nextState;

    /// <summary>Raised when a state was left without a next one.</summary>
    public event Action<StateMachine>? OnStateMachineEnd;
    public event Action<IState>? OnStateChanged;

    /// <summary>True while the machine runs.</summary>
    public bool FSMRunned { get; private set; }

    /// <summary>Leaves the current state at its next step.</summary>
    public bool ForceQuit { get; set; }

    public IState State
    {
        get => state ?? throw new InvalidOperationException("The machine has no state yet.");
        set
        {
            if (state != null) state.OnBeginExit -= HandleStateBeginExit;
            state = value;
            value.OnBeginExit += HandleStateBeginExit;
            Tell("New state: " + value.GetType().Name);
            OnStateChanged.SafeInvoke(value);
        }
    }

    public IEnumerator<Wait> Execute()
    {
        Tell("Start of FSM");
        FSMRunned = true;
        while (true)
        {
            using (var steps = State.Execute())
                while (steps.MoveNext() && nextState == null && !ForceQuit)
                    yield return steps.Current;
            State.EndExit();
            if (nextState == null) break;
            State = nextState;
            nextState = null;
        }
        Tell("End of FSM");
        FSMRunned = false;
        OnStateMachineEnd.SafeInvoke(this);
    }

    void HandleStateBeginExit(object? sender, StateBeginExitEventArgs args) => nextState = states[args.NextState];

    static void Tell(string text) => Log.Info($"[{nameof(StateMachine)}] {text}");
}
