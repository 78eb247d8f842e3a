using System.Collections.Concurrent;

namespace Engine;

/// <summary>
/// Prints the log to where the program was started from. If nobody reads there any more, lines are left out, and the program goes on.
/// </summary>
public sealed class LogPrinter : IDisposable
{
    const int MostWaiting = 1000;

    /// <summary>The last lines tell why a program has ended, so they are worth a moment.</summary>
    static readonly TimeSpan Patience = TimeSpan.FromSeconds(1);

    readonly BlockingCollection<LogEntry> waiting = new(MostWaiting);
    readonly Thread thread;

    /// <param name="open">Is called on the printer's own thread, since a terminal takes a moment as well.</param>
    public LogPrinter(Func<TextWriter> open)
    {
        thread = new(() => Print(open())) { IsBackground = true, Name = nameof(LogPrinter) };
        thread.Start();
    }

    public void Write(LogEntry entry) => waiting.TryAdd(entry);

    public void Dispose()
    {
        waiting.CompleteAdding();
        thread.Join(Patience);
    }

    void Print(TextWriter output)
    {
        foreach (var entry in waiting.GetConsumingEnumerable())
            try
            {
                output.WriteLine($"{entry.Kind}: {entry.Text}");
                if (entry.Stack.Length > 0) output.WriteLine(entry.Stack);
            }
            catch (IOException)
            {
                // There is nobody left to tell it to.
            }
    }
}
