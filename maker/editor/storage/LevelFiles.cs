using System.Globalization;

namespace Redactor;

/// <summary>The project's own level files, which the next build puts into the game. A level's number is the name of its file.</summary>
public sealed class LevelFiles(string folder) : LevelService
{
    const string Place = "content/levels/boards", NewIdea = "A new level.";

    public override IReadOnlyList<string> Users { get; } = ["Levels"];

    /// <summary>The folder of the project that this program was built in.</summary>
    public static string Find()
    {
        for (var folder = new DirectoryInfo(AppContext.BaseDirectory); folder != null; folder = folder.Parent)
            if (Path.Combine(folder.FullName, Place) is var found && Directory.Exists(found) && Directory.EnumerateFiles(found, "*.txt").Any()) return found;
        return Path.GetFullPath(Place);
    }

    public override void GetAll(DBHubData hub, Action<string?> answer) => Try(answer, () =>
    {
        var numbers = Numbers();
        var page = numbers.Skip((hub.PageNum - 1) * hub.LevelsPerPage).Take(hub.LevelsPerPage);
        hub.SetLevels([.. page.Select(number => new EditorLevelData(hub)
        {
            LevelID = number, LevelNum = number, OwnerName = hub.Name, ConfigData = LevelWriter.Read(File.ReadAllText(PathOf(number))),
        })], numbers.Count);
    });

    /// <summary>A level that got another number moves, but never over another one. A new level takes the next free number.</summary>
    public override void Save(EditorLevelData level, Action<string?> answer) => Try(answer, () =>
    {
        var isNew = level.LevelID < 0;
        if (isNew)
            while (File.Exists(PathOf(Math.Max(1, level.LevelNum)))) level.LevelNum++;
        var (from, to) = (PathOf(level.LevelID), PathOf(level.LevelNum));
        if (from != to && File.Exists(to)) throw new IOException($"There is a level {level.LevelNum} already.");
        var text = LevelWriter.Write(level.ConfigData, !isNew && File.Exists(from) ? File.ReadLines(from).First() : NewIdea);
        var draft = to + ".new";
        File.WriteAllText(draft, text);
        File.Move(draft, to, overwrite: true);
        if (!isNew && from != to) File.Delete(from);
        level.LevelID = level.LevelNum;
    });

    public override void RemoveOne(EditorLevelData level, Action<string?> answer) => Try(answer, () => File.Delete(PathOf(level.LevelID)));

    static void Try(Action<string?> answer, Action work)
    {
        string? problem = null;
        try
        {
            work();
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException or FormatException)
        {
            problem = exception.Message;
        }
        answer(problem);
    }

    List<int> Numbers() =>
        [.. Directory.GetFiles(folder, "*.txt").Select(static file => StringUtil.ToInt(Path.GetFileNameWithoutExtension(file))).Where(static number => number > 0).Order()];

    string PathOf(int number) => Path.Combine(folder, number.ToString("000", CultureInfo.InvariantCulture) + ".txt");
}
