/// <summary>An action that goes through its states in turn, and shows in its title which one holds.</summary>
public sealed class DebugActionData<T> : DebugActionDataBase
{
    public required Func<T, string> TitleMethod { get; set; }
    public Action<T>? Action { get; set; }
    public required List<T> States { get; set; }

    /// <summary>May lie past the end: the states begin anew there.</summary>
    public int StateIndx { get; set; }

    public override string Title => TitleMethod(States[StateIndx %= States.Count]);

    public override void Execute()
    {
        StateIndx = (StateIndx + 1) % States.Count;
        Action?.Invoke(States[StateIndx]);
    }

    public override void Reset() => StateIndx = 0;
}
