using System.Net;
using System.Web;
using System.Xml.Linq;

namespace Tests.Editor;

/// <summary>A makers' level service that holds its levels in memory, and has bad days.</summary>
sealed class LevelStand : IDisposable
{
    readonly Dictionary<int, Stored> levels = [];
    readonly WebServer server;
    int lastId;

    public LevelStand() => server = new(Answer);

    /// <summary>What the editor's settings say about the service.</summary>
    public string Settings => $"<editor address='{server.Address.TrimEnd('/')}' gameId='1' users='Ann Bob' code='0000'/>";

    /// <summary>Each request: its kind, and the names of its fields.</summary>
    public List<string> Asked { get; } = [];

    /// <summary>What becomes of the next answers. Without an entry they come as they should.</summary>
    public Func<string, Fate> Fates { get; set; } = static _ => Fate.Fine;

    /// <summary>Told of each save over a stored level: what was there, and what takes its place.</summary>
    public Action<string, string>? Saved { get; set; }

    public IReadOnlyDictionary<int, Stored> Levels
    {
        get
        {
            lock (levels) return new Dictionary<int, Stored>(levels);
        }
    }

    /// <summary>Somebody else saves a level; a new one has no id yet.</summary>
    public int Put(string user, int number, string text, int id = -1, bool isPrivate = true)
    {
        lock (levels)
        {
            if (id < 0) id = ++lastId;
            levels[id] = new(user, number, text, isPrivate);
            return id;
        }
    }

    /// <summary>Somebody else deletes a level.</summary>
    public void Remove(int id)
    {
        lock (levels) levels.Remove(id);
    }

    public void Dispose() => server.Dispose();

    string? Answer(HttpListenerRequest request, string body)
    {
        var (type, fields) = (request.QueryString["type"]!, HttpUtility.ParseQueryString(body));
        var fate = Fates(type);
        lock (levels)
        {
            Asked.Add($"{type} {string.Join(' ', fields.AllKeys)}");
            if (fate == Fate.Refused) return "<data status='error' msg='Full'/>";
            var reply = Do(type, name => fields[name]).ToString();
            if (fate == Fate.Late) Thread.Sleep(20);
            return fate switch
            {
                Fate.Lost => null,
                Fate.Damaged => reply[..(reply.Length / 2)],
                _ => reply,
            };
        }
    }

    XElement Do(string type, Func<string, string?> field)
    {
        var id = int.Parse(field("levelId") ?? "-1");
        switch (type)
        {
            case "save":
                if (levels.TryGetValue(id, out var before)) Saved?.Invoke(before.Text, field("levelXML")!);
                else id = -1;
                var stored = Put(field("userId")!, int.Parse(field("levelNum")!), field("levelXML")!, id, field("isPrivate") == "1");
                return new("data", new XAttribute("levelId", stored));
            case "removeOne":
                levels.Remove(id);
                return new("data");
            case "getOne":
                return new("data", levels.Where(level => level.Key == id).Select(Write));
            default:
                var own = levels.Where(level => level.Value.User == field("userId") && level.Value.IsPrivate == (field("isPrivate") == "1"))
                    .OrderBy(static level => level.Value.Number).ToList();
                var (page, size) = (int.Parse(field("pageNum") ?? "1"), int.Parse(field("levelsPerPage") ?? $"{own.Count}"));
                return new("data", new XAttribute("count", own.Count), own.Skip((page - 1) * size).Take(size).Select(Write));
        }
    }

    static XElement Write(KeyValuePair<int, Stored> level) => new(
        "levelVal", new XAttribute("levelId", level.Key), new XAttribute("levelNum", level.Value.Number),
        new XAttribute("isPrivate", level.Value.IsPrivate), new XAttribute("author", level.Value.User), level.Value.Text);

    public enum Fate
    {
        Fine,

        /// <summary>The work is done, but nobody hears of it.</summary>
        Lost,
        Damaged,
        Late,
        Refused,
    }

    public sealed record Stored(string User, int Number, string Text, bool IsPrivate);
}
