namespace Loc.Models;

/// <summary>The tutorial of a level.</summary>
public sealed class TipModel;
