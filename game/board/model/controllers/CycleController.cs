namespace Loc.Controllers;

/// <summary>Tells all elements of the board of each move, and closes each move that was played.</summary>
public sealed class CycleController : LocController
{
    readonly List<Element> elements = [];

    public override void OnCycleEnd()
    {
        Loc.Grid.GetAllElements(elements);
        for (var i = 0; i < elements.Count; i++) elements[i].CycleEnd();
    }

    public override void OnCycleStart(bool success)
    {
        Loc.Grid.GetAllElements(elements);
        for (var i = 0; i < elements.Count; i++) elements[i].CycleStart(success);
        if (!success) return;
        Loc.Queue.Add(new MoveElementsCommand(), StepQueuePriority.Automove);
        Loc.Queue.Add(new FinalizeCommand(), StepQueuePriority.Finalize);
        Loc.Queue.Add(new CheckShuffleCommand(), StepQueuePriority.Finalize);
    }
}
