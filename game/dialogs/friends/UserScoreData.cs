/// <summary>A line in a list of the best players.</summary>
/// <param name="Photo">The address of the player's picture.</param>
public sealed record UserScoreData(int Position, string Name, string Photo, int Score);
