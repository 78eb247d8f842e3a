namespace Core;

/// <summary>Takes work from any thread and does it on the game's own, in the next update.</summary>
[Spare]
public sealed class MainThreadDispatcher : MonoSingleton<MainThreadDispatcher>
{
    readonly Lock queueLock = new();
    readonly Queue<Action> queuedEvents = new();
    readonly Queue<Action> executingEvents = new();

    public void QueueEvent(Action action)
    {
        lock (queueLock) queuedEvents.Enqueue(action);
    }

    /// <summary>What an event that throws leaves behind is done in the next update.</summary>
    protected override void OnUpdate()
    {
        lock (queueLock)
            while (queuedEvents.TryDequeue(out var queued)) executingEvents.Enqueue(queued);
        while (executingEvents.TryDequeue(out var action)) action();
    }
}
