namespace StateMachine;

public interface IStateMachine
{
    IEnumerator<Wait> Execute();
}
