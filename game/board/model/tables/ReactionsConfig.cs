namespace Loc.Models.Config;

/// <summary>Which two swapped elements set off which explosion.</summary>
public sealed class ReactionsConfig;
