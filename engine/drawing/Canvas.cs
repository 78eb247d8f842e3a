namespace Engine;

/// <summary>
/// Gives everything below it one place in the order; inside, the tree's order counts. A canvas within another one is drawn at its
/// own place as well. Switched off, its things belong to the canvas above again.
/// </summary>
public sealed class Canvas : Layered;
