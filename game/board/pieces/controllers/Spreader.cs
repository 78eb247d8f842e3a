namespace Loc.View.Elements.Controllers;

/// <summary>Marks a blocker that spreads to the cells beside it.</summary>
public sealed class Spreader : ElementContextBehaviour;
