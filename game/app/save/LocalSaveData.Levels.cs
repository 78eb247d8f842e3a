/// <content>What the player has reached in each level, and the boosters.</content>
public sealed partial class LocalSaveData
{
    const int MostBoosters = 1_000_000;

    readonly Settings settings = Host.One<Settings>();

    /// <summary>How many boosters of each type the player owns.</summary>
    readonly LocalSaveCollection<int> boosters =
        new(static type =>
            new LocalSaveInt($"Data.Booster_{type}", AppConfig.GetBoosterDefaultCount((BoosterType)type), least: 0, most: MostBoosters));

    readonly SavedTable scores = new("LevelsScoreKeys", "LevelsScoreValue");
    readonly SavedTable stars = new("LevelsStarsKeys", "LevelsStarsValue", AppConfig.MaxStars);

    /// <summary>Lost attempts by the level's version, so that a changed level starts anew.</summary>
    readonly SavedTable loses = new("LevelLosesKeys", "LevelLosesValue");

    /// <summary>Writes the boosters and the tables of the levels; everything else is written when it changes.</summary>
    public void Save()
    {
        foreach (var booster in App.Models.User.Boosters) boosters[(int)booster.Type] = booster.Count.Value;
        loses.Write(settings);
        scores.Write(settings);
        stars.Write(settings);
    }

    public void FetchFromLocalStorage()
    {
        foreach (var booster in App.Models.User.Boosters) booster.Count.Value = boosters[(int)booster.Type];
        scores.Read(settings);
        stars.Read(settings);
        loses.Read(settings);
    }

    /// <summary>0 for a level that was never won; the same for its stars.</summary>
    public int GetScoreCount(int lvlNum) => scores[GetLevelKey(lvlNum)];

    public int GetStarsCount(int lvlNum) => stars[GetLevelKey(lvlNum)];

    public void SetScoreCount(int lvlNum, int score)
    {
        scores[GetLevelKey(lvlNum)] = score;
        Save();
    }

    public void SetStarsCount(int lvlNum, int starsCount)
    {
        stars[GetLevelKey(lvlNum)] = starsCount;
        Save();
    }

    /// <summary>Writes many results at once.</summary>
    public void SetResults(IEnumerable<(int Level, int Score, int Stars)> results)
    {
        foreach (var (level, score, count) in results) (scores[GetLevelKey(level)], stars[GetLevelKey(level)]) = (score, count);
        Save();
    }

    [Spare] public int GetTotalScore() => scores.Values.Sum();

    /// <summary>The stars of all levels up to the highest that was won.</summary>
    public int GetTotalStarsCount() => Enumerable.Range(1, MaxDoneLevel.Value).Sum(level => stars[GetLevelKey(level)]);

    public int GetLosesCount(int levelNum) => loses[GetLevelVersionedKey(levelNum)];

    public void IncrementLoseCount(int levelNum)
    {
        var count = GetLosesCount(levelNum) + 1;
        ClearLosesCount(levelNum);
        loses[GetLevelVersionedKey(levelNum)] = count;
        Save();
    }

    /// <summary>Forgets the losses in all versions of the level.</summary>
    public void ClearLosesCount(int levelNum)
    {
        loses.RemoveAll(GetLevelKey(levelNum) + "_");
        Save();
    }

    static string GetLevelKey(int number) => $"Level.{number:000}.Data";

    static string GetLevelVersionedKey(int number) => $"{GetLevelKey(number)}_Version{App.Models.Map.GetLevelVersion(number)}";
}
