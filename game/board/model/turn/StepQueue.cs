namespace Loc.Core.Tools;

/// <summary>
/// Runs the level's commands one at a time: the lowest priority number first, and within a priority in the order of arrival.
/// An asynchronous command that is not completed holds back its own priority and all later ones.
/// </summary>
public sealed class StepQueue : LocContextBehaviour
{
    const int Priorities = (int)StepQueuePriority.EndGame + 1;

    readonly List<ICommand>[] commands = Lists<ICommand>();
    readonly List<IAsyncCommand>[] asyncCommands = Lists<IAsyncCommand>();

    /// <summary>The commands that wait or run, without the asynchronous ones.</summary>
    public int Count
    {
        get
        {
            var count = 0;
            foreach (var list in commands) count += list.Count;
            return count;
        }
    }

    /// <summary>True while anything waits, runs, or runs beside the queue.</summary>
    public bool IsQueueBusy()
    {
        for (var i = 0; i < Priorities; i++)
            if (commands[i].Count > 0 || asyncCommands[i].Count > 0) return true;
        return false;
    }

    public void Add(ICommand command, StepQueuePriority priority) => commands[(int)priority].Add(command);

    /// <summary>Adds the command unless the last one of that priority is of the same class.</summary>
    public void AddIfNotRepeat(ICommand command, StepQueuePriority priority)
    {
        var list = commands[(int)priority];
        if (list.Count == 0 || list[^1].GetType() != command.GetType()) list.Add(command);
    }

    /// <summary>Adds the command unless one of the same class waits or runs at that priority.</summary>
    public bool AddIfNotContains(ICommand command, StepQueuePriority priority)
    {
        var list = commands[(int)priority];
        foreach (var other in list)
            if (other.GetType() == command.GetType()) return false;
        list.Add(command);
        return true;
    }

    /// <summary>Starts the command now, beside the queue.</summary>
    public void ExecuteSimultaniously(AsyncCommand command, StepQueuePriority priority)
    {
        AddAsyncCommand(command, priority);
        Run(command.Execute());
    }

    /// <summary>Lets a command that was started elsewhere hold back the queue.</summary>
    public void AddAsyncCommand(IAsyncCommand command, StepQueuePriority priority)
    {
        var list = asyncCommands[(int)priority];
        if (!list.Contains(command)) list.Add(command);
    }

    /// <summary>Whether such a command runs beside the queue now.</summary>
    public bool HasBeside(StepQueuePriority priority, Predicate<IAsyncCommand> condition) =>
        asyncCommands[(int)priority].Exists(command => !command.IsCompleted && condition(command));

    /// <summary>
    /// Ends everything that runs and forgets everything that waits. What is added from now on is not run any more, unless it runs beside the queue.
    /// </summary>
    public void Stop()
    {
        StopRoutines();
        foreach (var list in commands) list.Clear();
        foreach (var list in asyncCommands) list.Clear();
    }

    protected override void OnStart() => Run(Work());

    IEnumerator<Wait> Work()
    {
        while (true)
        {
            while (Next() is { } list)
            {
                if (Begin(list[0]) is { } steps) yield return Wait.For(steps);
                list.RemoveAt(0);
                Loc.EventBus.Step();
            }
            yield return Wait.EndOfStep;
        }
    }

    /// <summary>The list whose first command is due, or null when there is nothing to do or something beside the queue must end first.</summary>
    List<ICommand>? Next()
    {
        for (var i = 0; i < Priorities; i++)
        {
            var beside = asyncCommands[i];
            if (beside.Count > 0) beside.RemoveAll(static command => command.IsCompleted);
            if (beside.Count > 0) return null;
            if (commands[i].Count > 0) return commands[i];
        }
        return null;
    }

    static IEnumerator<Wait>? Begin(ICommand command)
    {
        try
        {
            return command.Execute();
        }
        catch (Exception exception)
        {
            Log.Exception(exception);
            return null;
        }
    }

    static List<T>[] Lists<T>()
    {
        var lists = new List<T>[Priorities];
        for (var i = 0; i < Priorities; i++) lists[i] = [];
        return lists;
    }
}
