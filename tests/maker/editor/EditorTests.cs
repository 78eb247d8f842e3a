using Redactor;

namespace Tests.Editor;

/// <summary>A maker at work, on level files of a folder that is thrown away.</summary>
public sealed class EditorTests : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("levels").FullName;
    readonly MakerRun run;

    public EditorTests()
    {
        foreach (var number in (string[])["011", "012"]) File.Copy(Path.Combine(LevelFiles.Find(), $"{number}.txt"), Path.Combine(folder, $"{number}.txt"));
        run = new(opensEditor: true);
        Storage.Service = new LevelFiles(folder);
        Storage.Initialize();
    }

    static DBStorageData Storage => App.Redactor.Models.DBStorage;
    static LevelConfigData Level => App.Redactor.Models.ActiveLevel;
    static ToolsController Tools => App.Redactor.Controllers.Tools;
    static ToolsData Chosen => App.Redactor.Models.Tools;

    public void Dispose()
    {
        run.Dispose();
        Directory.Delete(folder, recursive: true);
    }

    [Fact]
    public void A_level_is_painted_saved_played_and_left_for_the_editor_again()
    {
        Open(11);
        Chosen.Select(new ElementTool(ElementType.Lighter));
        var cells = Screen.Object.AllBelow<BgCellPanel>();
        Stroke(cells[0].Object, cells[8].Object);
        Assert.All(Level.Grid.GetRow(0), static cell => Assert.Equal(ElementType.Lighter, cell.GetLayerData(Layer.Match)!.Element));

        Press("saveButton");
        var saved = LevelWriter.Read(File.ReadAllText(Path.Combine(folder, "011.txt")));
        Assert.All(saved.Grid.GetRow(0), static cell => Assert.Equal(ElementType.Lighter, cell.GetLayerData(Layer.Match)!.Element));

        Press("playButton");
        run.Test.Until(static () => App.Location is { State: LocState.Play }, 30);
        App.Location!.Lose(manualQuit: true);
        run.Test.Until(static () => UIManager.ScreenManager.CurrentScreen is LevelRedactorScreen, 30);
        Assert.Equal(ElementType.Lighter, Level.Grid[0, 0].GetLayerData(Layer.Match)!.Element);
    }

    [Fact]
    public void What_breaks_a_rule_is_not_played()
    {
        Open(12);
        Level.Goals.Tasks.Clear();
        Press("playButton");
        Assert.IsType<RestrictionsRedactorDialog>(UIManager.DialogManager.TopDialog);
        Assert.Null(App.Location);
    }

    [Fact]
    public void A_large_element_takes_the_place_of_what_it_covers_and_needs_room()
    {
        Open(12);
        Chosen.Select(new ElementTool(ElementType.BackCollectable) { Layer = Layer.SecondBack, Size = ComplexElementType.ComplexElement_2x2 });
        Tools.Apply(Level.Grid[3, 3]);
        Tools.Apply(Level.Grid[2, 2]);
        Assert.Null(Level.Grid[3, 3].GetLayerData(Layer.SecondBack));
        Tools.Apply(Level.Grid[Level.Grid.SizeX - 1, 0]);
        Assert.Null(Level.Grid[Level.Grid.SizeX - 1, 0].GetLayerData(Layer.SecondBack));

        // Nothing can take away a part of it.
        Chosen.Select(new CellTypeTool(ElementType.Impassable, CellType.Impassable));
        Tools.Apply(Level.Grid[3, 3]);
        Assert.Equal(CellType.Normal, Level.Grid[3, 3].Type);
    }

    /// <summary>Two levels never share a number, and neither is lost.</summary>
    [Fact]
    public void A_level_moves_to_a_free_number_only()
    {
        var level = Storage.CurrentHub!.GetLevels()[0];
        level.LevelNum = 12;
        level.Save(level.ConfigData, requiresPassword: false);
        Assert.IsType<InfoRedactorDialog>(UIManager.DialogManager.TopDialog);
        level.LevelNum = 40;
        level.Save(level.ConfigData, requiresPassword: false);
        Assert.Equal(["012.txt", "040.txt"], Directory.GetFiles(folder).Select(Path.GetFileName).Order());
        Assert.Equal(13, Storage.CurrentHub.CreateLevel(12).LevelNum);
    }

    static LevelRedactorScreen Screen => (LevelRedactorScreen)UIManager.ScreenManager.CurrentScreen!;

    void Open(int number)
    {
        run.Test.Seconds(1);
        App.Redactor.Controllers.Levels.Edit(Storage.CurrentHub!.GetLevels().Single(level => level.LevelNum == number));
        run.Test.Seconds(1);
    }

    void Press(string button)
    {
        run.Click(Screen.Object.AllBelow<Button>().Single(found => found.Object.Name == button).Object);
        run.Test.Seconds(1);
    }

    void Stroke(SceneObject from, SceneObject to)
    {
        var (finger, start, end) = (new Finger(run.Test.Host), Middle(from), Middle(to));
        finger.Press(start.X, start.Y);
        finger.Move(end.X, end.Y);
        finger.Release();
    }

    static Vector2 Middle(SceneObject thing) => thing.ToWorld(thing.Lay().Min + thing.Lay().Size / 2);
}
