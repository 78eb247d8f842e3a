namespace StateMachine;

/// <summary>Names the state to go to by its type.</summary>
[Spare]
public sealed class StateBeginExitEventArgs(Type nextState) : EventArgs
{
    public Type NextState { get; } = nextState;
}
