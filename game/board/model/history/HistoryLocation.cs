namespace Loc.Core.History;

/// <summary>One recorded board.</summary>
public sealed record HistoryLocation(List<HistoryElement> Grid);
