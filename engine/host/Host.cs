using System.Collections.Concurrent;
using System.Runtime.CompilerServices;

namespace Engine;

/// <summary>
/// One running program: its scene, clock, routines, tweens and random numbers. Everything happens in <see cref="Step"/>, on one thread.
/// Several hosts can run side by side on threads of their own; what belongs to a run hangs on its host, never in static fields.
/// </summary>
public sealed class Host : IDisposable
{
    const int FixedStepsPerSecond = 50;

    [ThreadStatic]
    static Host? current;

    /// <summary>The objects of this host, each in the place that its type has in every host.</summary>
    object?[] services = new object?[32];
    readonly Dictionary<Type, Delegate> makers = [];
    readonly ConcurrentQueue<Action> arrived = new();
    double fixedSteps;

    /// <summary>The host that was made or entered last on this thread.</summary>
    public static Host Current => current ?? throw new InvalidOperationException("No host runs on this thread.");

    /// <summary>The same, or null where none runs.</summary>
    internal static Host? Here => current;

    public Clock Clock { get; } = new();
    public Input Input { get; } = new();
    public Pointer Pointer { get; }
    public Layouts Layouts { get; } = new();
    public Scene Scene { get; }
    public Screen Screen { get; }
    public Renderer Renderer { get; }
    public Routines Routines { get; }
    public Tweens Tweens { get; }
    public Templates Templates { get; } = new();
    public Clips Clips { get; } = new();

    /// <summary>The one source of chance: with the same seed and the same input every run is the same.</summary>
    public Random Random { get; }

    /// <summary>
    /// False where a program runs by itself and nobody will ever see it: then what is only there to be looked at is left out.
    /// </summary>
    public bool IsWatched { get; init; } = true;

    /// <summary>Raised for each line of the log, on the host's thread, at once.</summary>
    public event Action<LogEntry>? Logged;

    /// <summary>Raised when the program goes to the background (true) or comes back, after all components have heard of it.</summary>
    public event Action<bool>? Paused;

    /// <summary>Raised once when the program ends, while everything is still alive.</summary>
    public event Action? Quitting;

    /// <summary>Asked when the player closes the window. A listener that answers no has something to say first.</summary>
    public event Func<bool>? Closing;

    /// <summary>True from the beginning of the end: nothing new should be made.</summary>
    public bool IsQuitting { get; private set; }

    public Host(int? seed = null)
    {
        current = this;
        Random = seed is { } number ? new Random(number) : new Random();
        Routines = new(this);
        Tweens = new(this);
        Pointer = new(this);
        Scene = new(this);
        Screen = new(Scene);
        Renderer = new(this);
    }

    /// <summary>The one object of this type that belongs to this host, made on first use.</summary>
    public static T One<T>() where T : class, new()
    {
        var services = Current.services;
        var place = Place<T>.Index;
        return place < services.Length && services[place] is { } known ? Unsafe.As<T>(known) : Make<T>();
    }

    static T Make<T>() where T : class, new()
    {
        var host = Current;
        // At the start several threads get ready what they need, and two may ask for the same.
        lock (Place<T>.Gate)
        {
            var place = Place<T>.Index;
            if (place < host.services.Length && host.services[place] is { } known) return Unsafe.As<T>(known);
            Delegate? make;
            lock (host.makers) host.makers.Remove(typeof(T), out make);
            var made = make == null ? new T() : ((Func<T>)make)();
            host.Provide(made);
            return made;
        }
    }

    /// <summary>Puts an object in the place that <see cref="One{T}"/> answers from.</summary>
    public void Provide<T>(T service) where T : class
    {
        var place = Place<T>.Index;
        lock (makers)
        {
            if (place >= services.Length) Array.Resize(ref services, Math.Max(place + 1, 2 * services.Length));
            services[place] = service;
        }
    }

    /// <summary>The same for an object that is only made when somebody asks for it.</summary>
    public void Provide<T>(Func<T> make) where T : class
    {
        lock (makers) makers[typeof(T)] = make;
    }

    /// <summary>Makes this the current host of the calling thread.</summary>
    public void Enter() => current = this;

    /// <summary>Hands work from any thread to the next step.</summary>
    public void Post(Action work) => arrived.Enqueue(work);

    /// <summary>Runs the program for one sixtieth of a second. The drawing, where one is wanted, sees the step's final state.</summary>
    public void Step(Action? draw = null)
    {
        Input.Step();
        Clock.Advance();
        for (var waiting = arrived.Count; waiting > 0 && arrived.TryDequeue(out var work); waiting--) Try(work);
        Pointer.Step();
        RunFixedSteps();
        Scene.Start();
        Scene.Update();
        Routines.Step();
        Tweens.Step();
        Scene.LateUpdate();
        if (draw != null) Try(draw);
        Routines.EndStep();
        Scene.Bury();
    }

    void RunFixedSteps()
    {
        fixedSteps += (double)Clock.Delta * FixedStepsPerSecond;
        for (; fixedSteps > 1 - Clock.Tolerance; fixedSteps--) Scene.FixedStep();
    }

    /// <summary>Tells the program that it went to the background (true) or came back.</summary>
    public void Pause(bool paused)
    {
        Scene.Notify(component => component.OnPause(paused));
        Tell(Paused, paused);
    }

    /// <summary>Tells the program that its window gained or lost the keyboard.</summary>
    public void Focus(bool focused)
    {
        if (!focused) Input.LetGo();
        Scene.Notify(component => component.OnFocus(focused));
    }

    /// <summary>Calls a piece of foreign code: what it throws is logged, and the program goes on.</summary>
    public void Try(Action work)
    {
        try
        {
            work();
        }
        catch (Exception exception)
        {
            Log.Exception(exception);
        }
    }

    /// <summary>Calls everyone who still lives: neither one who is gone nor one who throws keeps the others from hearing.</summary>
    public void Tell(Action? listeners)
    {
        foreach (var listener in Delegate.EnumerateInvocationList(listeners))
            if (!listener.IsOrphan()) Try(listener);
    }

    /// <summary>The same for listeners who learn something.</summary>
    public void Tell<T>(Action<T>? listeners, T news)
    {
        foreach (var listener in Delegate.EnumerateInvocationList(listeners))
        {
            if (listener.IsOrphan()) continue;
            try
            {
                // Not through Try: boards tell of each cell that changes, and a closure each would be thousands a second.
                listener(news);
            }
            catch (Exception exception)
            {
                Log.Exception(exception);
            }
        }
    }

    /// <summary>True when nobody has anything to say before the window closes. One is enough at a time.</summary>
    public bool MayClose()
    {
        foreach (var ask in Delegate.EnumerateInvocationList(Closing))
            if (!ask()) return false;
        return true;
    }

    /// <summary>Ends the program in good order.</summary>
    public void Dispose()
    {
        if (IsQuitting) return;
        IsQuitting = true;
        Enter();
        Tell(Quitting);
        Scene.Root.Destroy();
        Scene.Bury();
        foreach (var service in services.OfType<IDisposable>().ToList()) Try(service.Dispose);
        current = null;
    }

    /// <summary>Everything that fails ends up here, so this must not. A listener that does hears no more, and the others learn why.</summary>
    internal void Write(LogEntry entry)
    {
        foreach (var listener in Delegate.EnumerateInvocationList(Logged))
            try
            {
                listener(entry);
            }
            catch (Exception exception)
            {
                Logged -= listener;
                Log.Exception(exception);
            }
    }

    static class Places
    {
        public static int Count;
    }

    static class Place<T>
    {
        public static readonly int Index = Interlocked.Increment(ref Places.Count) - 1;

        public static readonly Lock Gate = new();
    }
}
