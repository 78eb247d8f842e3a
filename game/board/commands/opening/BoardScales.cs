namespace Loc.Commands;

/// <summary>The scales that the board's parts had before they were hidden.</summary>
sealed class BoardScales
{
    readonly Dictionary<SceneObject, Vector2> defaultScales = [];

    public void Hide(SceneObject thing, float scale)
    {
        defaultScales[thing] = thing.Scale;
        thing.Scale = new(scale);
    }

    /// <summary>The scale to come back to; something that was never hidden stays as it is.</summary>
    public Vector2 Of(SceneObject thing) => defaultScales.GetValueOrDefault(thing, thing.Scale);
}
