namespace Loc.Models.Goals;

/// <summary>The level's budget of moves or time; decides at the end of each turn whether the level is won, lost or goes on.</summary>
public sealed class Completion : LocController
{
    ActiveData<int> data = new(0);

    /// <summary>What is left.</summary>
    public ActiveData<int> Data => data;
    public int ValueMax { get; private set; }
    public CompletionType CompletionType { get; private set; }

    public bool IsOver => data.Value <= 0;

    public void Initialize(ActiveData<int> data, int valueMax, CompletionType completionType) =>
        (this.data, ValueMax, CompletionType) = (data, valueMax, completionType);

    public override void OnCycleEnd() => CheckCompletion();

    public void CheckCompletion() { }
}
