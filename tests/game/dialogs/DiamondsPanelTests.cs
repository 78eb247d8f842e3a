using Tests.Dialogs;
using Tests.Shell;

namespace Tests.Interface;

public sealed class DiamondsPanelTests : IDisposable
{
    readonly GameRun run = new();

    public DiamondsPanelTests()
    {
        run.Test.Until(() => UIManager.ScreenManager.CurrentScreen is HomeScreen { Phase: ViewPhase.Shown });
        run.Test.Press("template");
        run.Test.Until(() => !UIManager.DialogManager.DialogsShown);
    }

    static CoinsPanelView Panel => UIManager.GetPermanentView<CoinsPanelView>()!;
    static string Text => Panel.Object.FindBelow<Label>(inactive: true)!.Text;

    public void Dispose() => run.Dispose();

    [Fact]
    public void The_balance_shows_itself_when_it_changes_and_goes_after_a_while()
    {
        Assert.False(Panel.Active);
        App.Models.User.Coins.AddDiamonds(250);
        run.Test.Seconds(2.5f);
        Assert.Equal((true, "1750"), (Panel.Active, Text));
        App.Models.User.Coins.UseDiamonds(50, null);
        run.Test.Seconds(4);
        Assert.Equal((true, "1700"), (Panel.Active, Text));
        run.Test.Seconds(2);
        Assert.False(Panel.Active);
        App.Models.User.Coins.Clear();
        run.Test.Seconds(1);
        Assert.Equal((false, "1500"), (Panel.Active, Text));
    }

    [Fact]
    public void A_balance_that_showed_itself_stays_where_it_belongs()
    {
        App.Models.User.Coins.AddDiamonds(250);
        run.Test.Seconds(1);
        App.Controllers.Store.OpenStoreDialog(StatisticLogLocations.LEVEL_MAP);
        run.Test.Seconds(1);
        App.Models.User.Coins.AddDiamonds(250);
        run.Test.Seconds(6);
        Assert.True(Panel.Active);
    }

    [Fact]
    public void Changes_in_quick_succession_end_at_the_balance()
    {
        App.Models.User.Coins.AddDiamonds(250);
        run.Test.Steps(3);
        App.Models.User.Coins.AddDiamonds(500);
        run.Test.Seconds(3);
        Assert.Equal((true, "2250"), (Panel.Active, Text));
        Customer.Buy(run.Test, "quor_diamonds_pack_1", () => App.Models.User.Coins.AddDiamonds(1000));
        run.Test.Seconds(3);
        Assert.Equal("5250", Text);
    }

    /// <summary>The server knows better while the counter still runs, behind another view.</summary>
    [Fact]
    public void A_balance_that_changes_quietly_while_it_is_counted_is_seen_on_the_map()
    {
        UIManager.ChangeScreen<LevelMapLoaderScreen>()!.Initialize(new());
        run.Test.Until(() => UIManager.ScreenManager.CurrentScreen is LevelMapScreen { Phase: ViewPhase.Shown } && UIManager.loadingScreen == null);
        App.Models.User.Coins.AddDiamonds(250);
        run.Test.Steps(5);
        UIManager.OpenDialog<SettingsDialog>();
        run.Test.Until(() => !Panel.Active);
        App.Models.User.Coins.Clear();
        run.Test.Steps(20);
        UIManager.DialogManager.TopDialog!.Close();
        run.Test.Seconds(2);
        Assert.Equal((true, "1500"), (Panel.Active, Text));
    }

    /// <summary>A shop may answer late, when the player is just leaving for the map.</summary>
    [Fact]
    public void A_purchase_whose_message_nobody_could_read_is_counted_all_the_same()
    {
        App.Controllers.Store.Purchase(App.Models.Store.GetDataById("quor_diamonds_pack_1")!);
        run.Test.Press(Customer.Take);
        run.Test.Until(static () => UIManager.DialogManager.TopDialog is OkDialog);
        UIManager.ChangeScreen<LevelMapLoaderScreen>()!.Initialize(new());
        run.Test.Until(static () => UIManager.ScreenManager.CurrentScreen is LevelMapScreen { Phase: ViewPhase.Shown });
        run.Test.Seconds(3);
        Assert.Equal("3500", Text);
        App.Models.User.Coins.AddDiamonds(100);
        run.Test.Seconds(3);
        Assert.Equal("3600", Text);
    }

    [Fact]
    public void The_balance_is_seen_where_it_matters()
    {
        UIManager.ChangeScreen<LevelMapLoaderScreen>()!.Initialize(new());
        run.Test.Until(() => UIManager.ScreenManager.CurrentScreen is LevelMapScreen { Phase: ViewPhase.Shown } && UIManager.loadingScreen == null);
        ((LevelMapScreen)UIManager.ScreenManager.CurrentScreen!).OpenLastAvailablePrelevel();
        run.Test.Until(() => UIManager.DialogManager.TopDialog is PreLevelDialog { buttonsEnabled: true });
        Assert.True(Panel.Active);
        Assert.Equal(UIManager.DialogManager.TopDialog!.Canvas.Order - 1, Panel.Canvas.Order);
        run.Test.Press("closeButton");
        run.Test.Seconds(1);
        Assert.Equal((true, 12000), (Panel.Active, Panel.Canvas.Order));
        run.Test.Press("settingsButton");
        run.Test.Seconds(1);
        Assert.False(Panel.Active);

        // It doesn't flash up while one dialog follows the other.
        UIManager.DialogManager.TopDialog!.Close();
        for (var steps = 0; steps < 60; steps++)
        {
            if (steps == 14) UIManager.OpenDialog<SettingsDialog, AnimateTransition>();
            run.Test.Steps();
            Assert.False(Panel.Active);
        }
    }

    [Fact]
    public void The_number_rises_when_the_diamonds_arrive()
    {
        UIManager.OpenDialog<RewardDialog, AnimateTransition>().Initialize(500);
        run.Test.Until(static () => App.Models.User.Coins.TotalCount == 2000);
        run.Test.Seconds(.6f);
        Assert.Equal("1500", Text);
        UIManager.DialogManager.TopDialog!.Close();
        run.Test.Seconds(3);
        Assert.Equal("2000", Text);
    }
}
