namespace StateMachine;

/// <summary>A state whose work is spread over steps.</summary>
[Spare]
public interface IState
{
    /// <summary>Raised by the state when it wants another one to follow.</summary>
    event EventHandler<StateBeginExitEventArgs>? OnBeginExit;

    IEnumerator<Wait> Execute();

    /// <summary>Called when the state has been left.</summary>
    void EndExit();
}
