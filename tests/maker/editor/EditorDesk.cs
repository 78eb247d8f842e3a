using Redactor;

namespace Tests.Editor;

/// <summary>A maker at work, on level files of a folder that is thrown away.</summary>
public abstract class EditorDesk : IDisposable
{
    private protected readonly MakerRun run;

    protected EditorDesk()
    {
        Directory.CreateDirectory(Folder);
        foreach (var number in (string[])["011", "012"])
            File.Copy(Path.Combine(LevelFiles.Find(), $"{number}.txt"), Path.Combine(Folder, $"{number}.txt"));
        run = new(opensEditor: true);
        Storage.Service = new LevelFiles(Folder);
        Storage.Initialize();
    }

    /// <summary>Where the tips lie, with the levels in a folder below.</summary>
    protected string Project { get; } = Directory.CreateTempSubdirectory("levels").FullName;

    protected string Folder => Path.Combine(Project, "boards");

    protected static DBStorageData Storage => App.Redactor.Models.DBStorage;
    protected static LevelConfigData Level => App.Redactor.Models.ActiveLevel;
    protected static ToolsController Tools => App.Redactor.Controllers.Tools;
    protected static ToolsData Chosen => App.Redactor.Models.Tools;
    protected static LevelRedactorScreen Screen => (LevelRedactorScreen)UIManager.ScreenManager.CurrentScreen!;

    public void Dispose()
    {
        run.Dispose();
        Directory.Delete(Project, recursive: true);
    }

    protected void Open(int number)
    {
        run.Test.Seconds(1);
        App.Redactor.Controllers.Levels.Edit(Storage.CurrentHub!.GetLevels().Single(level => level.LevelNum == number));
        run.Test.Seconds(1);
    }

    protected void Press(string button)
    {
        run.Click(Find(button).Object);
        run.Test.Seconds(1);
    }

    protected static Button Find(string button) =>
        UIManager.GetCurrentTopView()!.Object.AllBelow<Button>().Single(found => found.Object.Name == button);
}
