namespace Loc.View.Elements.Controllers;

/// <summary>Marks a piece that stops the wave of an explosion.</summary>
public sealed class ExplosionBlocker : ElementContextBehaviour;
