/// <summary>Which lines of the log are to be seen.</summary>
public sealed record ConstraintData
{
    public bool LogActive { get; init; }
    public bool WarningActive { get; init; }
    public bool ErrorActive { get; init; }

    /// <summary>Equal lines are shown once, with their number.</summary>
    public bool CollapseActive { get; init; }

    /// <summary>Only messages with the text <see cref="Filter"/> in them are shown.</summary>
    public bool FilterActive { get; init; }
    public bool CaseSensitive { get; init; }
    public string Filter { get; init; } = "";

    public bool Allows(LogData data)
    {
        if (FilterActive && !data.Message.Contains(Filter, CaseSensitive ? StringComparison.Ordinal : StringComparison.OrdinalIgnoreCase))
            return false;
        return data.Type switch
        {
            LogKind.Info => LogActive,
            LogKind.Warning => WarningActive,
            _ => ErrorActive,
        };
    }
}
