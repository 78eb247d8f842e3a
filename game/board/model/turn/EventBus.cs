namespace Loc.Core.Tools;

/// <summary>Tells the level's controllers, in the order in which they were added, how play goes on.</summary>
public sealed class EventBus : LocContextBehaviour
{
    readonly List<LocController> items = [];

    /// <summary>Counts the commands that the queue has run, and the moves: what may happen only once in between remembers this number.</summary>
    public int Steps { get; private set; }

    /// <summary>Raised after every controller has heard of a cycle's end.</summary>
    [Spare] public event Action? OnCycleEndEvent;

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

    public void BeginPlay() => Tell(static item => item.OnBeginPlay());

    public void StartCycle(bool success)
    {
        Steps++;
        Tell(item => item.OnCycleStart(success));
    }

    public void Step()
    {
        Steps++;
        Tell(static item => item.OnStep());
    }

    public void EndCycle()
    {
        Tell(static item => item.OnCycleEnd());
        OnCycleEndEvent.SafeInvoke();
    }

    public void EndPlay() => Tell(static item => item.OnEndPlay());

    /// <summary>Ends all routines of the controllers.</summary>
    public void Stop() => Tell(static item => item.StopRoutines());

    public void DispatchSwipeSuccess(Element e1, Element e2) => OnSuccessSwipe.SafeInvoke(e1, e2);

    /// <summary>A notice may add controllers, which hear of it too, and remove some. One that fails keeps neither the others nor the queue.</summary>
    void Tell(Action<LocController> notice)
    {
        for (var i = 0; i < items.Count;)
        {
            var item = items[i];
            Object.Host.Tell(notice, item);
            // Behind one that has gone the others have moved up.
            if (i < items.Count && items[i] == item) i++;
        }
    }
}
