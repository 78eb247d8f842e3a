namespace StateMachine;

[Spare]
public interface IStateMachine
{
    IEnumerator<Wait> Execute();
}
