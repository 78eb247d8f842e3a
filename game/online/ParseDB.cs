namespace Orvane;

/// <summary>Every request that the game sends to its server. Each reports once, never inside the call.</summary>
public sealed partial class ParseDB(OrvaneMain cloud)
{
    const int MAX_BATCH_COUNT = 50;
    const string Player = "Player", Device = "Device";

    readonly ParseSender parse = Host.One<ParseSender>();
    readonly CloudLocalSave save = cloud.DataSave;

    Dictionary<string, object?> PlayerPointer => Pointer(Player, cloud.PlayerId);
    Dictionary<string, object?> DevicePointer => Pointer(Device, cloud.CurrentDevice);

    public static Dictionary<string, object?> Increment(int amount) => new() { ["__op"] = "Increment", ["amount"] = amount };

    public static Dictionary<string, object?> Pointer(string className, string objectId) =>
        new() { ["__type"] = "Pointer", ["className"] = className, ["objectId"] = objectId };

    public void GetConfig(Action<ParseConfigData?, string> successCallback, Action failedCallback) =>
        parse.Config(text => successCallback(ParseConfigData.Parse(text), text), _ => failedCallback());

    /// <summary>Adds a row to one of the logs that only the server's owner reads.</summary>
    public void SaveRow(string className, Dictionary<string, object?> row)
    {
        AddPlayerPointerAndVersion(row);
        parse.Post(className, row, static _ => { }, error => Log.Warning($"{className}, err:{error}"));
    }

    void AddPlayerPointerAndVersion(Dictionary<string, object?> row)
    {
        if (cloud.PlayerId.Length > 0) row.SafeAdd("playerId", PlayerPointer);
        row.SafeAdd("version", BuildConfig.VersionInt);
    }

    static Dictionary<string, object?> Part(string method, string className, Dictionary<string, object?> body, string objectId = "") => new()
    {
        ["method"] = method,
        ["path"] = $"/parse/classes/{className}" + (objectId.Length > 0 ? "/" + objectId : ""),
        ["body"] = body,
    };

    /// <summary>
    /// Sends changes of many rows, fifty at a time and one pack after the other. The callback learns of each whether it was made; once a pack
    /// gets no answer, the rest isn't sent.
    /// </summary>
    void RunBatchRequests(IReadOnlyList<Dictionary<string, object?>> requests, Action<List<bool>> callback)
    {
        var made = new List<bool>();
        if (requests.Count > 0) SendPack();
        else Host.Current.Post(() => callback(made));

        void SendPack()
        {
            var pack = requests.Skip(made.Count).Take(MAX_BATCH_COUNT).ToList();
            if (pack.Count == 0) callback(made);
            else
                parse.Batch(
                    pack,
                    text =>
                    {
                        if (Json.Parse(text) is not List<object?> answers || answers.Count != pack.Count) GiveUp(text);
                        else
                        {
                            made.AddRange(answers.Select(static answer => answer is Dictionary<string, object?> part && part.ContainsKey("success")));
                            SendPack();
                        }
                    },
                    GiveUp);
        }

        void GiveUp(string error)
        {
            Log.Warning("RunBatchRequests, err:" + TextUtils.Shorten(error, 200));
            made.AddRange(Enumerable.Repeat(false, requests.Count - made.Count));
            callback(made);
        }
    }

    void Create(string className, Dictionary<string, object?> row, Action<CreateParseObjectResult?> callback) => parse.Post(
        className, row,
        text => callback(CreateParseObjectResult.ParseJSON(text)),
        error =>
        {
            Log.Warning($"{className} can't be created: {error}");
            callback(null);
        });

    void Run(string function, Dictionary<string, object?> param, Action<bool>? callback = null) =>
        parse.Code(function, param, _ => callback?.Invoke(true), error =>
    {
        Log.Warning($"{function}, err:{error}");
        callback?.Invoke(false);
    });

    /// <summary>Reads a list of rows. The callback gets null for an answer that can't be read.</summary>
    static Action<string> Reader<T>(string request, Func<string, List<T>?> read, Action<List<T>?> callback) => text =>
    {
        var rows = read(text);
        if (rows == null) Log.Warning($"{request}, no rows in: {TextUtils.Shorten(text, 200)}");
        callback(rows);
    };

    static Action<string> Failure<T>(string request, Action<List<T>?> callback) => error =>
    {
        Log.Warning($"{request}, err:{error}");
        callback(null);
    };
}
