using Redactor;

namespace Tests.Editor;

/// <summary>
/// One maker clicks around, another one saves the same levels, and the service's answers come late, damaged or not at all. Each version of the
/// other one is known by its base score, which the first never touches.
/// </summary>
public sealed class SharedSessionTests
{
    const int Clicks = 80, Levels = 5;

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void No_work_is_lost(int seed)
    {
        using var stand = new LevelStand();
        for (var number = 1; number <= Levels; number++) stand.Put("guest", number, Level(number));
        using var run = new MakerRun("developer='true'", opensEditor: true, settings: stand.Settings);
        var (random, luck) = (new Random(seed), new Random(seed));
        // Half of all goes well.
        stand.Fates = _ => (LevelStand.Fate)Math.Max(0, luck.Next(-3, 5));
        var (others, mayReplace, lost) = (Levels, false, new List<string>());
        stand.Saved = (before, now) =>
        {
            if (!mayReplace && Mark(before) != Mark(now)) lost.Add($"The version {Mark(before)} of another maker was written over unseen.");
        };
        var wasEditing = false;
        for (var click = 0; click < Clicks; click++)
        {
            if (App.Location?.Model.LocationData is { Leave: { } leave })
            {
                var tried = App.Redactor.Models.ActiveLevel;
                leave();
                Settle(run);
                Assert.True(!wasEditing || tried == App.Redactor.Models.ActiveLevel, "Who has tried a level out doesn't find it as he left it.");
            }
            var edited = Edited;
            var work = edited is { HasChanges: true } ? LevelConfigText.Write(edited.ConfigData) : null;
            wasEditing = edited != null;
            var pressed = Press(run, random);
            mayReplace |= pressed == "replaceButton";
            run.Test.Steps(random.Next(1, 40));
            if (random.Next(3) > 0) Settle(run);
            if (work != null && pressed != "dontSaveButton" && Edited != edited
                && UIManager.ScreenManager.CurrentScreen is MainRedactorScreen or LevelRedactorScreen)
                Assert.True(stand.Levels.Values.Any(level => Text(level.Text) == work), $"Click {click} on {pressed} has cost unsaved work.");
            if (random.Next(6) > 0 || stand.Levels.Count == 0) continue;
            Settle(run);
            mayReplace = false;
            var (id, known) = stand.Levels.ElementAt(random.Next(stand.Levels.Count));
            stand.Put(known.User, known.Number, Level(++others), id, known.IsPrivate);
        }
        Assert.Empty(lost);
    }

    static EditorLevelData? Edited => (UIManager.ScreenManager.CurrentScreen as LevelRedactorScreen)?.ContextData as EditorLevelData;

    static string Press(MakerRun run, Random random)
    {
        var view = UIManager.GetCurrentTopView()?.Object;
        if (view?.AllBelow<LevelItem>().ToList() is { Count: > 0 } cards)
        {
            cards[random.Next(cards.Count)].ButtonsActive = true;
            run.Test.Steps(2);
        }
        if (view?.AllBelow<BgCellPanel>().ToList() is { Count: > 0 } cells && random.Next(3) == 0)
        {
            run.Click(cells[random.Next(cells.Count)].Object);
            return "";
        }
        var controls = (view?.AllBelow<Control>() ?? []).Where(static control => control.IsUsable && control is not TextEntry).ToList();
        if (controls.Count == 0) return "";
        // What is decided in a dialog or about the whole level would be rare among all the pieces to choose from.
        var weighty = controls.FindAll(static control =>
            control.Object.Name.EndsWith("Button")
            && control.Object.Name is not ("backButton" or "incrementButton" or "decrementButton" or "closeButton"));
        var control = random.Next(4) > 0 && weighty.Count > 0 ? weighty[random.Next(weighty.Count)] : controls[random.Next(controls.Count)];
        if (control.Object.Name == "backButton") return "";
        run.Click(control.Object);
        return control.Object.Name;
    }

    static void Settle(MakerRun run)
    {
        run.Test.Steps(30);
        run.Test.Wait(static () => !UIManager.DialogManager.Dialogs.OfType<LoadingRedactorDialog>().Any());
        run.Test.Steps(30);
    }

    static string Level(int mark)
    {
        var config = DBHubData.NewConfig();
        config.Score.BaseScore = mark;
        return LevelConfigText.Write(config);
    }

    static int Mark(string text)
    {
        using var host = new Host();
        return LevelConfigText.Read(text, isDraft: true).Score.BaseScore;
    }

    static string Text(string text)
    {
        var config = LevelConfigText.Read(text, isDraft: true);
        config.SpawnTypes.TryMargeWithDefaultList();
        return LevelConfigText.Write(config);
    }
}
