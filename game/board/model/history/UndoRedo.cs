namespace Loc.Core.History;

/// <summary>Records the board whenever it has come to rest, and leads back and forth through these records.</summary>
public sealed class UndoRedo : LocController
{
    readonly List<HistoryLocation> history = [];
    int i;

    public override void OnCycleEnd()
    {
        history.Add(Loc.Save());
        i = history.Count - 1;
    }

    /// <summary>The game's makers step through the records with two keys, unless they are writing a text.</summary>
    protected override void OnUpdate()
    {
        if (!AppConfig.CHEATS_ENABLED || Object.Host.Pointer.Typing != null) return;
        if (Object.Host.Input.WentDown("Z")) Undo();
        if (Object.Host.Input.WentDown("X")) Redo();
    }

    public void Undo() => Go(-1);

    public void Redo() => Go(1);

    /// <summary>Nothing may be under way on the board that is replaced.</summary>
    void Go(int step)
    {
        if (i + step < 0 || i + step >= history.Count || Loc.State != LocState.Play || Loc.Queue.IsQueueBusy()) return;
        i += step;
        Loc.Model.Progress.Cycles.Value += step;
        Loc.View.HideSelection();
        Loc.Read(history[i]);
        // This board was recorded before it was shuffled.
        if (!Loc.Core.CanMove()) Loc.Queue.Add(new CheckShuffleCommand(), StepQueuePriority.Finalize);
    }
}
