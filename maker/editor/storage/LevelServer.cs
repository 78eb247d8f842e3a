using System.Xml.Linq;

namespace Redactor;

/// <summary>The makers' development level service, where each of them has a hub.</summary>
public sealed class LevelServer(string address) : LevelService
{
    const string Guest = "Guest";

    /// <summary>After that the maker goes on; the work is still in the editor.</summary>
    static readonly TimeSpan Patience = TimeSpan.FromSeconds(30);

    /// <summary>New levels that were sent, but never confirmed, by hub and number. The service may have them nevertheless.</summary>
    readonly Dictionary<(string Hub, int Number), string> unconfirmed = [];

    public override IReadOnlyList<string> Users { get; } =
        AppConfig.GUEST_BUILD ? [Guest] : [Guest, .. Setting("users").Split(' ', StringSplitOptions.RemoveEmptyEntries), "Production"];

    public override bool HasPrivateLevels => true;

    public override bool CanSaveAll => true;

    public override void GetAll(DBHubData hub, Action<LevelPage?, string?> answer)
    {
        LevelPage? page = null;
        var fields = Fields(hub);
        fields["isPrivate"] = Flag(hub.IsPrivate);
        (fields["pageNum"], fields["levelsPerPage"]) = ($"{hub.PageNum}", $"{hub.LevelsPerPage}");
        Ask("getAll", fields, problem => answer(page, problem), data =>
        {
            var levels = data.Elements("levelVal").Select(element => Read(new(hub), element)).ToList();
            page = new(levels, XMLParsingHelper.ParseIntAttr(data, "count", levels.Count));
        });
    }

    public override void GetOne(EditorLevelData level, Action<string?> answer)
    {
        var fields = Fields(level.Hub!);
        fields["levelId"] = $"{level.LevelID}";
        Ask("getOne", fields, answer, data =>
        {
            level.IsGone = data.Element("levelVal") == null;
            if (!level.IsGone) Read(level, data.Element("levelVal")!);
        });
    }

    public override void Save(EditorLevelData level, string code, Action<string?> answer)
    {
        if (level.LevelID >= 0 || !unconfirmed.TryGetValue(PlaceOf(level), out var text)) Send(level, code, answer);
        else
            FindUnconfirmed(level, text, problem =>
            {
                if (problem == null) Send(level, code, answer);
                else answer(problem);
            });
    }

    public override void RemoveOne(EditorLevelData level, string code, Action<string?> answer)
    {
        // The service has never heard of it.
        if (level.LevelID < 0) return;
        var fields = Fields(level.Hub!, hasDevice: true);
        fields["levelId"] = $"{level.LevelID}";
        Change("removeOne", fields, code, answer, static _ => { });
    }

    void Send(EditorLevelData level, string code, Action<string?> answer)
    {
        var (fields, place) = (Fields(level.Hub!, hasDevice: true), PlaceOf(level));
        (fields["levelNum"], fields["isPrivate"]) = ($"{level.LevelNum}", PrivateFlag(level));
        var text = fields["levelXML"] = LevelConfigText.Write(level.ConfigData, App.Redactor.Models.DBStorage.CompressLevels.Value);
        if (level.LevelID >= 0) fields["levelId"] = $"{level.LevelID}";
        else unconfirmed[place] = text;
        Change("save", fields, code, answer, data =>
        {
            level.LevelID = int.Parse((string?)data.Attribute("levelId") ?? "");
            unconfirmed.Remove(place);
        });
    }

    /// <summary>
    /// Gives the new level the id under which its last try was stored, if it was: sent without one it would be there twice. What the maker
    /// sees in the list is another level, however much alike they are.
    /// </summary>
    void FindUnconfirmed(EditorLevelData level, string text, Action<string?> answer)
    {
        var fields = Fields(level.Hub!);
        fields["isPrivate"] = PrivateFlag(level);
        var listed = ((DBHubData)level.Hub!).GetLevels().Select(static known => known.LevelID).ToHashSet();
        Ask("getAll", fields, answer, data =>
        {
            foreach (var element in data.Elements("levelVal"))
            {
                var (id, number) = ((int)element.Attribute("levelId")!, (int)element.Attribute("levelNum")!);
                if (element.Value == text && number == level.LevelNum && !listed.Contains(id)) level.LevelID = id;
            }
        });
    }

    static (string Hub, int Number) PlaceOf(EditorLevelData level) => (level.Hub!.Name, level.LevelNum);

    static EditorLevelData Read(EditorLevelData level, XElement element)
    {
        level.ParseXml(element, isMapLevels: false);
        level.Problem = Try(() => level.ConfigData = LevelConfigText.Read(element.Value, isDraft: true)) is { } problem
            ? $"{level.Name}, id {level.LevelID}: {problem}"
            : null;
        return level;
    }

    static string Setting(string name) => BuildConfig.Instance["editor", name];

    static string Flag(bool value) => value ? "1" : "0";

    static string PrivateFlag(EditorLevelData level) => Flag(level.IsPrivate || AppConfig.GUEST_BUILD);

    static Dictionary<string, string> Fields(IHubData hub, bool hasDevice = false)
    {
        var fields = new Dictionary<string, string> { ["userId"] = hub.Name };
        if (hasDevice) fields["deviceId"] = "0";
        fields["gameId"] = Setting("gameId");
        return fields;
    }

    /// <summary>The service checks the code as well: its address alone must not be enough to change what players get.</summary>
    void Change(string type, Dictionary<string, string> fields, string code, Action<string?> answer, Action<XElement> read)
    {
        if (code != "") fields["accessCode"] = code;
        Ask(type, fields, answer, read);
    }

    /// <summary>Nothing else can be touched until the answer is here. One that says less than it should counts as a failure.</summary>
    void Ask(string type, Dictionary<string, string> fields, Action<string?> answer, Action<XElement> read)
    {
        var loading = UIManager.OpenDialog<LoadingRedactorDialog>();
        DBLevelsLoader.Execute(new($"{address}/dev/index.php?action=levels&type={type}", reply =>
        {
            loading.Close();
            answer(reply.IsSuccess ? Try(() => read(XDocument.Parse(reply.Text).Root!)) : $"{TextUtils.Shorten(reply.Text, 300)}\n\n{reply.Error}");
        }) { Parameters = fields, Patience = Patience });
    }
}
