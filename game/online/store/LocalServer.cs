namespace Orvane;

/// <summary>
/// Stands in for the server: keeps the player's rows among the stored settings, so that they and what the game itself stores are always of one moment.
/// </summary>
sealed class LocalServer
{
    const string Key = "server.rows", ConfigFile = "config.json";

    readonly Settings settings = Host.One<Settings>();
    readonly Dictionary<string, RowTable> tables = [];

    public LocalServer()
    {
        Log.Info("No server is set: the player's data stay on this machine.");
        foreach (var name in (string[])["Player", "Device", "LevelData", "Consent"]) tables[name] = new();
        if (Json.ParseObject(settings.GetText(Key)) is not { } stored) return;
        foreach (var (name, table) in tables) table.Load(stored.GetValueOrDefault(name) as List<object?> ?? []);
    }

    /// <summary>The reply to a request, or null when there is nothing at its path.</summary>
    public object? Answer(string method, string path, Dictionary<string, object?> body)
    {
        var reply = path.Split('/') switch
        {
            ["config"] => Json.Parse(Host.One<Content>().Text(ConfigFile)),
            ["functions", var name] => Run(name, body),
            ["classes", var name, ..] when !tables.ContainsKey(name) => Reply("objectId", ""),
            ["classes", var name] => method == "GET" ? Reply("results", tables[name].Find(body)) : tables[name].Add(body),
            ["classes", var name, var id] => method == "DELETE" ? tables[name].Remove("objectId", id) : tables[name].Change(id, body),
            ["batch"] => Reply("results", ((List<object?>)body["requests"]!).ConvertAll(request => AnswerPart((Dictionary<string, object?>)request!))),
            _ => null,
        };
        if (method != "GET") settings.Set(Key, Json.Write(tables.ToDictionary(table => table.Key, table => table.Value.Rows)));
        return reply;
    }

    object? AnswerPart(Dictionary<string, object?> request)
    {
        const string mount = "/parse/";
        return Answer(request.Get<string>("method"), request.Get<string>("path")[mount.Length..], request.GetDictByKey("body") ?? []);
    }

    /// <summary>Where the player lives can't be told without a server, so that question has no answer.</summary>
    object? Run(string function, Dictionary<string, object?> body) => function switch
    {
        "isDeviceIFAinDB" => Reply("result", tables["Device"].Find(new() { ["uniqueId"] = body["uniqueId"] })),
        "removeDevice" => tables["Device"].Remove("objectId", body["deviceId"]),
        "removePlayer" => tables["Player"].Remove("objectId", body["playerId"]),
        "removeLevels" => tables["LevelData"].Remove("playerId", body["playerId"]),
        _ => null,
    };

    static Dictionary<string, object?> Reply(string key, object? value) => new() { [key] = value };
}
