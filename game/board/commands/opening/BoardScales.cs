namespace Loc.Commands;

/// <summary>The scales that the board's parts had before they were hidden. Ends with the next level's opening.</summary>
sealed class BoardScales
{
    readonly Dictionary<SceneObject, Vector2> defaultScales = [];

    public static BoardScales Current => Host.One<BoardScales>();

    public void Clear() => defaultScales.Clear();

    public void Hide(SceneObject thing, float scale)
    {
        defaultScales[thing] = thing.Scale;
        thing.Scale = new(scale);
    }

    /// <summary>The scale to come back to; something that was never hidden stays as it is.</summary>
    public Vector2 Of(SceneObject thing) => defaultScales.GetValueOrDefault(thing, thing.Scale);
}
