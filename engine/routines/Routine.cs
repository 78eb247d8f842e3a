namespace Engine;

/// <summary>Work that is spread over many steps. What it throws is logged and ends only the part that threw.</summary>
public sealed class Routine
{
    readonly Host host;
    readonly Component owner;
    IEnumerator<Wait> steps;
    Stack<IEnumerator<Wait>>? outer;
    List<Routine>? waiting;
    Wait wait;
    long askedAt;
    double until;
    bool isRunning;

    /// <summary>True as soon as the routine has ended, by itself or because it was stopped.</summary>
    public bool IsDone { get; private set; }

    internal Routine(Host host, Component owner, IEnumerator<Wait> steps) => (this.host, this.owner, this.steps) = (host, owner, steps);

    /// <summary>Ends the routine for good; a step that is running now still runs to its next wait.</summary>
    public void Stop()
    {
        if (IsDone) return;
        End();
        if (!isRunning) Leave();
        if (waiting == null) return;
        foreach (var routine in waiting) routine.Pause(Wait.Step);
    }

    internal Component Owner => owner;

    internal bool IsReady => !IsDone && wait.Ends switch
    {
        Wait.Kind.Step => host.Clock.Steps > askedAt,
        Wait.Kind.Seconds => host.Clock.Steps > askedAt && host.Clock.Time >= until,
        Wait.Kind.RealSeconds => host.Clock.Steps > askedAt && host.Clock.RealTime >= until,
        Wait.Kind.Condition => Holds((Func<bool>)wait.Subject!),
        _ => false,
    };

    internal bool IsReadyAtEnd => !IsDone && wait.Ends == Wait.Kind.EndOfStep && host.Routines.Ends > askedAt;

    /// <summary>Runs up to the next wait that does not end at once.</summary>
    internal void Go()
    {
        isRunning = true;
        do
        {
            if (Moves()) continue;
            steps.Dispose();
            if (outer is { Count: > 0 })
            {
                steps = outer.Pop();
                wait = Wait.Until(static () => true);
                continue;
            }
            isRunning = false;
            if (!IsDone) Finish();
            return;
        }
        while (!IsDone && !Pause(wait));
        isRunning = false;
        if (IsDone) Leave();
    }

    bool Moves()
    {
        try
        {
            if (!steps.MoveNext()) return false;
            wait = steps.Current;
            return true;
        }
        catch (Exception exception)
        {
            Log.Exception(exception);
            return false;
        }
    }

    /// <summary>Begins a wait; false when there is nothing to wait for.</summary>
    bool Pause(Wait next)
    {
        wait = next;
        askedAt = next.Ends == Wait.Kind.EndOfStep ? host.Routines.Ends : host.Clock.Steps;
        switch (next.Ends)
        {
            case Wait.Kind.Seconds:
                until = host.Clock.Time + next.Length - Clock.Tolerance;
                return true;
            case Wait.Kind.RealSeconds:
                until = host.Clock.RealTime + next.Length - Clock.Tolerance;
                return true;
            case Wait.Kind.Condition:
                return !Holds((Func<bool>)next.Subject!);
            case Wait.Kind.Steps:
                (outer ??= new()).Push(steps);
                steps = (IEnumerator<Wait>)next.Subject!;
                return false;
            case Wait.Kind.Routine:
                var other = (Routine)next.Subject!;
                if (other.IsDone) return false;
                (other.waiting ??= []).Add(this);
                return true;
            default:
                return true;
        }
    }

    /// <summary>A condition that throws can never hold; waiting for it any longer would block the game.</summary>
    static bool Holds(Func<bool> condition)
    {
        try
        {
            return condition();
        }
        catch (Exception exception)
        {
            Log.Exception(exception);
            return true;
        }
    }

    void Finish()
    {
        End();
        if (waiting == null) return;
        foreach (var routine in waiting)
            if (!routine.IsDone) routine.Go();
    }

    void End()
    {
        IsDone = true;
        owner.RunningRoutines--;
    }

    /// <summary>Gives the unfinished steps the chance to run their last words.</summary>
    void Leave()
    {
        host.Try(steps.Dispose);
        while (outer is { Count: > 0 }) host.Try(outer.Pop().Dispose);
    }
}
