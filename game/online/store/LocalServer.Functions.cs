namespace Orvane;

/// <content>What the server does besides keeping rows.</content>
public sealed partial class LocalServer
{
    /// <summary>Where the player lives can't be told without a server, so that question has no answer.</summary>
    object? Run(string function, Dictionary<string, object?> content) => function switch
    {
        "isDeviceIFAinDB" => tables["Device"].Find("uniqueId", content["uniqueId"]),
        "removeDevice" => tables["Device"].RemoveAll("objectId", content["deviceId"]),
        "removePlayer" => tables["Player"].RemoveAll("objectId", content["playerId"]),
        "removeLevels" => tables["LevelData"].RemoveAll("playerId", content["playerId"]),
        "clearUserABGrouping" => tables["abTestsSegmentations"].RemoveAll("playerId", content["playerId"]),
        "updateConsent" => MoveConsent(content),
        "findPlayersByFbIds" => FindPlayers(content),
        "getDeviceCountLinkedToFb" =>
            tables["Player"].Find("fbId", content["fbId"]).SelectMany(player => tables["Device"].Find("playerId", player["objectId"])).ToList(),
        "getFriendsScores" => FindScores(content),
        "competitionUpdate" => UpdateCompetition(content),
        _ => throw new RefusedException(141, $"Invalid function: \"{function}\""),
    };

    int MoveConsent(Dictionary<string, object?> content)
    {
        var rows = tables["Consent"].Find("deviceId", content["deviceId"]);
        foreach (var row in rows) row["playerId"] = ParseDB.Pointer("Player", content.Get<string>("newId"));
        return rows.Count;
    }

    /// <summary>Made-up friends have rows as long as nobody has played as them.</summary>
    List<Dictionary<string, object?>> FindPlayers(Dictionary<string, object?> content)
    {
        string[] ids = [.. ((List<object?>)content["fbIds"]!).OfType<string>().Distinct()];
        var rows = ids.SelectMany(id => tables["Player"].Find("fbId", id)).ToList();
        return [.. rows, .. People.Friends(ids.Except(rows.Select(static row => row.Get<string>("fbId")))).Select(RowOf)];
    }

    /// <summary>The ten best results of a level among the friends who are connected now.</summary>
    List<Dictionary<string, object?>> FindScores(Dictionary<string, object?> content)
    {
        var level = content.Get<int>("levelNum");
        return
        [
            .. FindPlayers(content).Where(static player => player.SafeGet("fbActive", false))
                .SelectMany(player => People.Find(player.Get<string>("objectId")) is { } friend
                    ? ResultOf(friend, level)
                    : tables["LevelData"].Find(new() { ["playerId"] = player["objectId"], ["levelNum"] = level }))
                .OrderByDescending(static row => row.SafeGet("scores", 0)).Take(10),
        ];
    }

    static Dictionary<string, object?> RowOf(PracticePerson friend) => new()
    {
        ["objectId"] = friend.Id, ["fbId"] = friend.Id, ["fbActive"] = true, ["maxDoneLevel"] = friend.LevelsWon(OrvaneMain.Instance.MaxDoneLevel),
    };

    static IEnumerable<Dictionary<string, object?>> ResultOf(PracticePerson friend, int level)
    {
        var known = People.FindLevel(level);
        if (known == null || level > friend.LevelsWon(OrvaneMain.Instance.MaxDoneLevel)) return [];
        return
        [
            new()
            {
                ["objectId"] = $"{friend.Id}-{level}", ["playerId"] = ParseDB.Pointer("Player", friend.Id),
                ["levelNum"] = level, ["scores"] = friend.Score(known),
            },
        ];
    }

    /// <summary>Keeps the player's highest total, and lists the best. Who is not among them comes last, with the true place.</summary>
    List<Dictionary<string, object?>> UpdateCompetition(Dictionary<string, object?> content)
    {
        var scores = tables["CompetitionScore"];
        var (player, eventId, collected, limit) =
            (content.Get<string>("playerId"), content.Get<int>("eventId"), content.Get<int>("collected"), content.Get<int>("limit"));
        var own = scores.Find(new() { ["playerId"] = player, ["eventId"] = eventId }).FirstOrDefault();
        if (own != null) own["collected"] = Math.Max(collected, own.Get<int>("collected"));
        else if (collected > 0) scores.Add(new() { ["playerId"] = player, ["eventId"] = eventId, ["collected"] = collected });
        var all = scores.Find("eventId", eventId).Select(static row => (Id: row.Get<string>("playerId"), Collected: row.Get<int>("collected")));
        return
        [
            .. all.Concat(contest?.Players(eventId) ?? []).OrderByDescending(static entry => entry.Collected)
                .Select(static (entry, index) =>
                    (entry.Id, Row: new Dictionary<string, object?> { ["playerId"] = entry.Id, ["index"] = index, ["collected"] = entry.Collected }))
                .Where((entry, index) => index < limit || entry.Id == player).Select(static entry => entry.Row),
        ];
    }
}
