/*
 * Starts routines and resumes them from two walks: Step for those that are ready, EndStep for
 * those ready at the end. Finished entries leave the list only after the walk in Step, so indexes
 * hold while a routine starts or stops others.
 */
namespace Engine;

/// <summary>All running routines, in the order of starting.</summary>
public sealed class Routines
{
    readonly Host host;
    readonly List<Routine> running = [];

    internal Routines(Host host) => this.host = host;

    /// <summary>How many steps have been drawn to their end.</summary>
    internal long Ends { get; private set; }

    internal Routine Start(Component owner, IEnumerator<Wait> steps)
    {
        var routine = new Routine(host, owner, steps);
        owner.RunningRoutines++;
        if (!owner.IsAlive || !owner.Object.IsActive)
        {
            Log.Warning($"A routine of {owner.GetType().Name} can't start: {owner.Object} is not active.");
            routine.Stop();
            return routine;
        }
        // Listed before it runs, so that StopAll can find it even during its first steps.
        running.Add(routine);
        routine.Go();
        return routine;
    }

    internal void StopAll(Component owner)
    {
        for (var i = 0; i < running.Count && owner.RunningRoutines > 0; i++)
            if (running[i].Owner == owner) running[i].Stop();
    }

    internal void Step()
    {
        // With the count taken first, a routine started during this walk isn't advanced again
        // until a later one.
        for (int i = 0, count = running.Count; i < count; i++)
            if (running[i].IsReady) running[i].Go();
        running.RemoveAll(static routine => routine.IsDone);
    }

    internal void EndStep()
    {
        Ends++;
        for (int i = 0, count = running.Count; i < count; i++)
            if (running[i].IsReadyAtEnd) running[i].Go();
    }
}
