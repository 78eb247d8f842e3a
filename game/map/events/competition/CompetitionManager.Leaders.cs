namespace Gameplay.Competition;

/// <content>The exchange with the server: the contests, the player's total, and the table.</content>
public sealed partial class CompetitionManager
{
    const float RETRY_DELAY = 10, NewsDelay = 600;

    readonly Dictionary<int, List<CompetitionPlaceItem>> eventsLeaders = [];

    /// <summary>Each question is on its way at most once, and waits after a failure.</summary>
    bool needsEvents, asksEvents, asksLeaders;
    double eventsAt, leadersAt;

    /// <summary>Counts what there was to tell the server, so that an answer to something older is known as such.</summary>
    int told;

    /// <summary>The table is as new as what the player has collected.</summary>
    public bool UpdateSuccess { get; private set; }

    static string PlayerId => OrvaneMain.Instance.PlayerId;
    static double Now => Host.Current.Clock.RealTime;

    /// <summary>Without a server the practice players are on this machine.</summary>
    static bool HasNetwork => CloudConfig.API_URL == "" || Host.One<Device>().IsOnline;

    CompetitionPlaceItem? Own => eventsLeaders.GetValueOrDefault(progressData.EventId)?.Find(static item => item.IsLocalPlayer(PlayerId));

    /// <summary>The server hears the player's total as soon as it can, and answers with the table.</summary>
    public void UpdateParseResult()
    {
        UpdateSuccess = false;
        leadersAt = 0;
        told++;
    }

    void LoadConfig() => (needsEvents, eventsAt) = (true, 0);

    void AskEvents()
    {
        // A program that runs for weeks has seen the last contest that it was told of.
        if (asksEvents || Now < eventsAt || !(needsEvents || GetNearestEndDate() == null)) return;
        asksEvents = true;
        OrvaneMain.Instance.Requests.GetClassData(CompetitionConfig.DATA_TABLE_NAME, reply =>
        {
            (asksEvents, needsEvents, eventsAt) = (false, false, Now + NewsDelay);
            if (CompetitionConfig.Read(reply) is not { } read) return;
            configData = read;
            UpdateParseResult();
            if (IsAvailable) UpdateMap();
        }, error =>
        {
            (asksEvents, eventsAt) = (false, Now + RETRY_DELAY);
            Log.Info($"[{CompetitionConfig.DATA_TABLE_NAME}] load config error: '{error}'");
        });
    }

    void AskLeaders()
    {
        // The server believes a total only when it knows of the levels that have brought it.
        if (UpdateSuccess || asksLeaders || Now < leadersAt || App.Controllers.Scores.IsBusy) return;
        var (eventId, asked) = (progressData.EventId, told);
        if (eventId < 0)
        {
            UpdateSuccess = true;
            return;
        }
        asksLeaders = true;
        OrvaneMain.Instance.Requests.UpdateCompetition(PlayerId, eventId, progressData.Collected, parseConfig!.maxCount, reply =>
        {
            asksLeaders = false;
            if (!ParseLeaders(eventId, reply)) leadersAt = Now + RETRY_DELAY;
            else if (asked == told) OnAnswered();
        }, _ => (asksLeaders, leadersAt) = (false, Now + RETRY_DELAY));
    }

    void OnAnswered()
    {
        UpdateSuccess = true;
        if (state is State.Result or State.PreActive) Map?.AddDialogToQueue(ShowNews);
    }

    /// <summary>False when the reply is no table; then the old one stays.</summary>
    bool ParseLeaders(int eventId, string rawResult)
    {
        if (Json.ParseObject(rawResult)?.GetValueOrDefault("result") is not List<object?> rows) return false;
        eventsLeaders[eventId] =
        [
            .. rows.OfType<Dictionary<string, object?>>().Where(static row => row.SafeGet("playerId", "").Length >= CompetitionPlaceItem.ShortestId)
                .Select(static row => new CompetitionPlaceItem
                {
                    playerId = row.Get<string>("playerId"), index = row.SafeGet("index", 0), collected = row.SafeGet("collected", 0),
                }),
        ];
        // A new installation hears from the server what the player has collected.
        if (eventId == progressData.EventId && Own is { } own && own.collected > progressData.Collected)
            Keep(progressData with { Collected = own.collected, wellComeLogged = true });
        UpdateLocalLeaders();
        return true;
    }

    /// <summary>The player sees the newest total at once, and comes first among equals.</summary>
    void UpdateLocalLeaders()
    {
        if (!eventsLeaders.TryGetValue(progressData.EventId, out var list)) return;
        var own = Own;
        if (own == null) list.Add(own = new() { playerId = PlayerId, index = list.Count });
        var (before, isFarBehind) = (own.index, own.index > parseConfig!.maxCount);
        own.collected = progressData.Collected;
        list.RemoveAll(static item => item.collected <= 0);
        List<CompetitionPlaceItem> sorted = [.. list.OrderByDescending(static item => item.collected).ThenByDescending(item => item == own)];
        list.Clear();
        list.AddRange(sorted);
        for (var i = 0; i < list.Count; i++) list[i].index = i;
        // Beyond the best, only the server knows the place.
        if (isFarBehind) own.index = before;
    }
}
