/// <summary>A line of the log, kept for the debug console and for error reports.</summary>
public sealed class LogData
{
    const string Separator = ": ";

    public LogData(LogEntry entry)
    {
        Type = entry.Kind;
        StackTrace = entry.Stack;
        Name = "";
        Message = entry.Text;
        if (!IsError) return;
        var parts = entry.Text.Split(Separator, StringSplitOptions.RemoveEmptyEntries);
        (Name, Message) = parts.Length == 2 ? (parts[0], parts[1]) : (entry.Text, entry.Text);
    }

    public LogKind Type { get; }

    /// <summary>What kind of error it is; empty for other lines.</summary>
    public string Name { get; }
    public string Message { get; }
    public string StackTrace { get; }

    /// <summary>Local time.</summary>
    public DateTime Time { get; } = TimeUtils.Now;

    /// <summary>Raised when the same line was logged once more.</summary>
    public event Action? ChangeCountEvent;

    /// <summary>How often the line was logged; 0 for one that nobody counts.</summary>
    public int Count
    {
        get;
        set
        {
            field = value;
            ChangeCountEvent.SafeInvoke();
        }
    }

    public bool IsError => Type is LogKind.Error or LogKind.Assert or LogKind.Exception;

    /// <summary>The same error has the same number on every device.</summary>
    public int ErrorId => !IsError ? -1 : StackTrace.Length == 0 ? 0 : StringUtil.Md5SumInt(StackTrace);

    public bool IsSame(LogData other) => (Type, Name, Message, StackTrace) == (other.Type, other.Name, other.Message, other.StackTrace);
}
