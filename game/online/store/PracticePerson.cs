namespace Orvane;

/// <summary>A made-up friend.</summary>
/// <param name="Id">As long as those of a real network, and another one on each device: nobody comes into a stranger's row by it.</param>
/// <param name="Pace">How many levels the friend wins for each of the player's.</param>
/// <param name="Ahead">How many levels this person has won when the player begins.</param>
/// <param name="Skill">The usual result: 0 earns the first star, 1 the third.</param>
public sealed record PracticePerson(string Id, string Who, double Pace, int Ahead, double LeastSkill, double MostSkill)
{
    public string Name => Language.Translate("ui_friend_" + Who);
    public string Face => "events/face-" + Who;

    public int LevelsWon(int playersLevel) => Math.Min(AppConfig.LevelCount, (int)(Pace * playersLevel) + Ahead);

    /// <summary>The same whenever it is asked for.</summary>
    public int Score(LocationData level)
    {
        var targets = level.LevelData.ConfigData.Score;
        var luck = (uint)(level.Number * 7919 + Who.Sum(static letter => letter * 31)) * 2654435761u % 1001 / 1000.0;
        var skill = LeastSkill + (MostSkill - LeastSkill) * luck;
        return (int)(targets.GetTargetScore(1) + (targets.GetTargetScore(3) - targets.GetTargetScore(1)) * skill) / 10 * 10;
    }
}
