namespace Loc.Controllers;

/// <summary>The level's points and stars.</summary>
public sealed class Score : LocController
{
    public ActiveData<int> Data { get; } = new(0);
}
