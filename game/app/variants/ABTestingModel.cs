using System.Globalization;

/// <summary>
/// Knows which variant of a feature this player gets. Groups are drawn once for each test; the server keeps them, so that the player has the
/// same ones on every device.
/// </summary>
public sealed class ABTestingModel
{
    const int DEFAULT_GROUP_VALUE = 1;

    /// <summary>Test and group in turn, with commas between them.</summary>
    readonly LocalSaveString stored = new("FeatureABTest_Groups");

    ABFeatureTestingConfig config = new(false, []);

    /// <summary>The one whose groups are known here.</summary>
    string knownPlayer = "";
    bool isAsking;

    /// <summary>A run that began without a network keeps its variants to the end.</summary>
    public bool IgnoreABTestConfig { get; set; }

    /// <summary>
    /// A new player is drawn as soon as the server has made the row, and a player who changes to another row gets the groups noted there.
    /// </summary>
    public void Initialize()
    {
        OrvaneMain.Instance.PlayerDated += (player, _) =>
        {
            if (config.Enabled && player != knownPlayer) UpdateFeaturesGroupsData(config);
        };
        OrvaneMain.Instance.RowLeft += ClearCachedGroups;
    }

    /// <summary>
    /// The player's group, from 1. A player who was not drawn yet stays in the first from now on, since its variant may have been seen.
    /// </summary>
    public int GetABGroup(int testId)
    {
        if (config.Tests.FirstOrDefault(test => test.Id == testId) is { GroupForAll: > 0 and var forAll }) return forAll;
        var groups = ReadGroups();
        if (groups.TryAdd(testId, DEFAULT_GROUP_VALUE)) Store(groups);
        return groups[testId];
    }

    /// <summary>Evens out the groups with those that the server knows, and draws those that are missing.</summary>
    public void UpdateFeaturesGroupsData(ABFeatureTestingConfig newConfig)
    {
        if (IgnoreABTestConfig) return;
        config = newConfig;
        var player = OrvaneMain.Instance.PlayerId;
        if (isAsking || player.Length == 0) return;
        isAsking = true;
        OrvaneMain.Instance.Requests.RequestABGroups(rows =>
        {
            isAsking = false;
            if (rows == null || player != OrvaneMain.Instance.PlayerId) return;
            Merge(rows);
            knownPlayer = player;
        });
    }

    public void ClearCachedGroups() => stored.Reset();

    /// <summary>The server's group wins. Tests that are over are forgotten.</summary>
    void Merge(List<UserABGroupingModel> rows)
    {
        var (old, groups) = (ReadGroups(), new Dictionary<int, int>());
        var playerSince = App.SaveData.GetCreateTime(OrvaneMain.Instance.PlayerId);
        foreach (var test in config.Tests.Where(test => config.Enabled && test.IsOpenTo(playerSince)))
        {
            if (rows.Find(row => row.ABTestNum == test.Id) is { } known)
            {
                groups[test.Id] = known.ABTestGroup;
                continue;
            }
            groups[test.Id] = old.TryGetValue(test.Id, out var group) ? group : Host.Current.Random.Next(test.Groups) + 1;
            OrvaneMain.Instance.Requests.AddABGroup(test.Id, groups[test.Id]);
        }
        Store(groups);
        Log.Info("[ABTests] Local groups: " + stored.Value);
    }

    void Store(Dictionary<int, int> groups) =>
        stored.Value = string.Join(',', groups.Select(static entry => string.Create(CultureInfo.InvariantCulture, $"{entry.Key},{entry.Value}")));

    /// <summary>Pairs that can't be read are left out.</summary>
    Dictionary<int, int> ReadGroups()
    {
        var groups = new Dictionary<int, int>();
        foreach (var pair in stored.Value.Split(',', StringSplitOptions.RemoveEmptyEntries).Chunk(2))
            if (pair.Length == 2 && StringUtil.ToInt(pair[0]) is > 0 and var test && StringUtil.ToInt(pair[1]) is > 0 and var group)
                groups[test] = group;
        return groups;
    }
}
