namespace Loc.View.Elements;

/// <summary>Draws a section of pipe, and its mouths over the cells beside it.</summary>
public sealed class PipeERenderer : ERenderer
{
    /// <param name="mouths">The sides on which the pipe opens.</param>
    public void Show(PipeSpriteType shape, List<Directions> mouths) { }
}
