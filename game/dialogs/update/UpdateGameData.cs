/// <summary>The newer version that the server has announced, and whether the game can be played on without it.</summary>
public readonly record struct UpdateGameData(bool forceUpdate, int version);
