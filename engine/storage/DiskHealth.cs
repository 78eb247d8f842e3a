namespace Engine;

/// <summary>How the program's files fare in this run, for whoever tells the player about it.</summary>
public sealed class DiskHealth
{
    readonly HashSet<string> refused = [];

    /// <summary>Something can't be written now, and would be lost with the end of the run.</summary>
    public bool IsRefusing => refused.Count > 0;

    /// <summary>A file was damaged, and the state before it had to serve.</summary>
    public bool HasOlderState { get; internal set; }

    /// <summary>Takes note of how the last write of a file ended. One line in the log is enough, whatever else the same disk refuses.</summary>
    /// <param name="problem">Why it failed, or null.</param>
    public void Note(string file, string? problem)
    {
        if (problem == null) refused.Remove(file);
        else if (refused.Add(file) && refused.Count == 1) Log.Error($"{file} can't be written, so nothing is kept for now: {problem}");
    }
}
