namespace StateMachine;

/// <summary>Runs a machine, and starts it again whenever it has ended.</summary>
[Spare]
public sealed class FSMRunner : Component
{
    StateMachine? finiteStateMachine;

    public void StartFSM(StateMachine fsm)
    {
        finiteStateMachine = fsm;
        fsm.OnStateMachineEnd += RunFSM;
        RunFSM(fsm);
    }

    public void RunFSM(StateMachine fsm)
    {
        fsm.ForceQuit = false;
        Run(fsm.Execute());
    }

    protected override void OnDestroyed()
    {
        if (finiteStateMachine != null) finiteStateMachine.OnStateMachineEnd -= RunFSM;
    }
}
