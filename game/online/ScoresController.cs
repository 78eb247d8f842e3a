namespace Orvane;

/// <summary>
/// Keeps the player's best results here and on the server the same: of each level the better score and the better stars hold on both sides. They are
/// read right after the player's row, so that all news is taken at once, and written before it is read again, so that no level gets two rows.
/// </summary>
public sealed class ScoresController(OrvaneMain cloud)
{
    /// <summary>Won levels that the server hasn't been told of.</summary>
    readonly SortedSet<int> waiting = [];

    /// <summary>The player whose results have all been evened out in this run.</summary>
    string known = "";

    /// <summary>The level whose results were asked for last; 0 for all.</summary>
    int asked;

    /// <summary>Results are being written on the server.</summary>
    internal bool IsWriting { get; private set; }

    /// <summary>The server is being told of levels right now.</summary>
    public bool IsBusy => IsWriting || (waiting.Count > 0 && cloud.Player.IsBusy);

    /// <summary>The server has all that is here.</summary>
    public bool IsEven => !IsWriting && known == cloud.PlayerId && waiting.Count == 0;

    /// <summary>Tells the server of a level that was just won.</summary>
    public void SyncLevel(int level)
    {
        waiting.Add(level);
        cloud.StartSync(false);
    }

    /// <summary>
    /// Reads what may differ: all levels once a run and whenever others have won some, else the one that was won here. Null when there is nothing, or
    /// no answer.
    /// </summary>
    internal void Read(PlayerData row, Action<List<LevelsData>?> answer)
    {
        var isAll = known != row.ObjectId || waiting.Count > 1 || row.MaxDoneLevel > cloud.MaxDoneLevel;
        asked = isAll ? 0 : waiting.Min;
        if (isAll) known = "";
        if (isAll || waiting.Count > 0) cloud.Requests.GetAllCloudScoresByPlayerId(isAll ? null : asked, answer);
        else answer(null);
    }

    /// <summary>Takes over what is better on the server, and tells it what is better here.</summary>
    internal void Merge(PlayerData row, List<LevelsData>? rows)
    {
        if (rows == null)
        {
            LocalPlayer.Current.TakeBetter(row.MaxDoneLevel, []);
            return;
        }
        var (player, isAll) = (row.ObjectId, asked == 0);
        int[] told = isAll ? [.. waiting] : [asked];
        var (missing, better) = Compare(rows, isAll ? Enumerable.Range(1, cloud.MaxDoneLevel) : told);
        LocalPlayer.Current.TakeBetter(row.MaxDoneLevel, better);
        waiting.ExceptWith(told);
        IsWriting = true;
        cloud.Requests.UpdateScoreData(missing, isDone =>
        {
            IsWriting = false;
            if (!isDone) waiting.UnionWith(told);
            else if (isAll) known = player;
            if (isDone && waiting.Count > 0) cloud.Player.Sync();
            else cloud.Player.Next();
        });
    }

    /// <summary>What the server lacks, and what is better there.</summary>
    static (List<LevelScoreData> Missing, List<(int, int, int)> Better) Compare(List<LevelsData> rows, IEnumerable<int> levels)
    {
        var (missing, better) = (new List<LevelScoreData>(), new List<(int, int, int)>());
        var known = rows.Where(static row => row.LevelNum is >= 1 and <= AppConfig.LevelCount).ToLookup(static row => row.LevelNum);
        foreach (var level in levels.Union(known.Select(static rows => rows.Key)))
        {
            // Two devices may have made a row each.
            var there = (Score: known[level].Max(static row => (int?)row.Scores) ?? 0, Stars: known[level].Max(static row => (int?)row.Stars) ?? 0);
            var here = LocalPlayer.Current.GetResult(level);
            var best = (Score: Math.Max(there.Score, here.Score), Stars: Math.Max(there.Stars, here.Stars));
            if (best != here) better.Add((level, best.Score, best.Stars));
            if (best != there) missing.Add(new(level, best.Score, best.Stars, known[level].FirstOrDefault()?.ObjectId ?? ""));
        }
        return (missing, better);
    }
}
