namespace Loc.Core.Tools;

/// <summary>Tells the level's controllers, in the order in which they were added, how play goes on.</summary>
public sealed class EventBus : LocContextBehaviour
{
    readonly List<LocController> items = [];

    /// <summary>Counts the commands that the queue has run, and the moves: what may happen only once in between remembers this number.</summary>
    public int Steps { get; private set; }

    /// <summary>Raised after every controller has heard of a cycle's end.</summary>
    public event Action? OnCycleEndEvent;

    /// <summary>Raised with the two elements of a swap that succeeded.</summary>
    public event Action<Element, Element>? OnSuccessSwipe;

    /// <summary>Attaches a controller; when play has begun already, it hears so at once.</summary>
    public T AddHandler<T>() where T : LocController, new()
    {
        var handler = Object.Add<T>();
        items.Add(handler);
        handler.OnAdd();
        if (Loc.State != LocState.Assign) handler.OnBeginPlay();
        return handler;
    }

    /// <summary>The controller hears nothing more, even of the notice that is under way.</summary>
    public void RemoveHandler<T>() where T : LocController
    {
        if (Object.Get<T>() is not { } handler) return;
        items.Remove(handler);
        handler.Destroy();
    }

    public void BeginPlay()
    {
        for (var i = 0; i < items.Count; i++) items[i].OnBeginPlay();
    }

    public void StartCycle(bool success)
    {
        Steps++;
        for (var i = 0; i < items.Count; i++) items[i].OnCycleStart(success);
    }

    public void Step()
    {
        Steps++;
        for (var i = 0; i < items.Count; i++) items[i].OnStep();
    }

    public void EndCycle()
    {
        for (var i = 0; i < items.Count; i++) items[i].OnCycleEnd();
        OnCycleEndEvent?.Invoke();
    }

    public void EndPlay()
    {
        for (var i = 0; i < items.Count; i++) items[i].OnEndPlay();
    }

    /// <summary>Ends all routines of the controllers.</summary>
    public void Stop()
    {
        for (var i = 0; i < items.Count; i++) items[i].StopRoutines();
    }

    public void DispatchSwipeSuccess(Element e1, Element e2) => OnSuccessSwipe?.Invoke(e1, e2);
}
