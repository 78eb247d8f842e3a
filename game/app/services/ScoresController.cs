using Orvane;

/// <summary>
/// Keeps the player's best results here and on the server the same: of each level the better score and the better stars hold on both sides.
/// One exchange is under way at a time, so that no level gets two rows.
/// </summary>
public sealed class ScoresController
{
    /// <summary>Won levels that the server hasn't been told of.</summary>
    readonly SortedSet<int> waiting = [];

    /// <summary>The player whose results have all been evened out in this run.</summary>
    string known = "";

    static OrvaneMain Cloud => OrvaneMain.Instance;

    /// <summary>The server is being told of levels right now.</summary>
    public bool IsBusy { get; private set; }

    /// <summary>The server has all that is here.</summary>
    public bool IsEven => !IsBusy && known == Cloud.PlayerId && waiting.Count == 0;

    /// <summary>Evens out all levels once a run, and whatever the server has missed since.</summary>
    public void Sync() => Next();

    /// <summary>Tells the server of a level that was just won.</summary>
    public void SyncLevel(int level)
    {
        waiting.Add(level);
        Next();
    }

    void Next()
    {
        var player = Cloud.PlayerId;
        var isAll = player != known;
        if (IsBusy || !Cloud.IsCloudCreated || (!isAll && waiting.Count == 0)) return;
        IsBusy = true;
        var level = waiting.FirstOrDefault();
        Cloud.Requests.GetAllCloudScoresByPlayerId(isAll ? null : level, rows =>
        {
            if (rows == null || player != Cloud.PlayerId) IsBusy = false;
            else Cloud.Requests.UpdateScoreData(Merge(rows, isAll ? Enumerable.Range(1, App.SaveData.MaxDoneLevel.Value) : [level]), OnSent);
        });

        void OnSent(bool isDone)
        {
            IsBusy = false;
            if (!isDone) return;
            if (isAll) known = player;
            else waiting.Remove(level);
            Next();
        }
    }

    /// <summary>Takes over what is better on the server, and returns what is better here.</summary>
    static List<LevelScoreData> Merge(List<LevelsData> rows, IEnumerable<int> levels)
    {
        var (missing, found) = (new List<LevelScoreData>(), new List<(int, int, int)>());
        var known = rows.Where(static row => row.LevelNum is >= 1 and <= AppConfig.LevelCount).ToLookup(static row => row.LevelNum);
        foreach (var level in levels.Union(known.Select(static rows => rows.Key)))
        {
            // Two devices may have made a row each.
            var (score, stars) = (known[level].Max(static row => (int?)row.Scores) ?? 0, known[level].Max(static row => (int?)row.Stars) ?? 0);
            var (ownScore, ownStars) = (Math.Max(0, App.SaveData.GetScoreCount(level)), App.SaveData.GetStarsCount(level));
            var best = (score: Math.Max(score, ownScore), stars: Math.Max(stars, ownStars));
            if (best != (ownScore, ownStars)) found.Add((level, best.score, best.stars));
            if (best != (score, stars)) missing.Add(new(level, best.score, best.stars, known[level].FirstOrDefault()?.ObjectId ?? ""));
        }
        App.Models.MapProgressManager.TakeResults(found);
        return missing;
    }
}
