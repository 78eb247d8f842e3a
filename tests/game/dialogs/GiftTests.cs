using Tests.Shell;

namespace Tests.Dialogs;

public sealed class GiftTests : IDisposable
{
    readonly GameRun run = new();

    public void Dispose() => run.Dispose();

    /// <summary>Both in the settings, which stay open.</summary>
    [Fact]
    public void The_first_login_brings_its_gift_at_once_and_the_next_one_none()
    {
        run.AcceptPrivacyPolicy();
        App.Models.MapProgressManager.MaxDoneLevel = 10;
        var settings = UIManager.OpenDialog<SettingsDialog, AnimateTransition>();
        var diamonds = App.Models.User.Coins.TotalCount;
        LogIn();
        run.Test.Until(static () => UIManager.DialogManager.TopDialog is BatchDialog { buttonsEnabled: true });
        run.Test.Seconds(2);
        Assert.True(UIManager.GetPermanentView<CoinsPanelView>()!.Active);
        run.Test.Press("thanksButton");
        Assert.Equal((diamonds + AppConfig.FbConnectReward, false), (App.Models.User.Coins.TotalCount, App.Controllers.FbController.IsRewardDue));
        PressConnect();
        run.Test.Press("confirmButton");
        run.Test.Press("OkButton");
        LogIn();
        run.Test.Press("OkButton");
        settings.Close();
        run.Test.Seconds(2);
        Assert.False(UIManager.DialogManager.DialogsShown);

        void PressConnect()
        {
            run.Test.Until(() => settings is { Active: true, buttonsEnabled: true }, 20);
            run.Test.Press(settings.Object.FindBelow<FBConnectButton>()!.Object.Get<Button>()!);
        }

        void LogIn()
        {
            PressConnect();
            run.Test.Until(static () => UIManager.DialogManager.TopDialog is PracticeFriendsDialog { Active: true, buttonsEnabled: true });
            run.Test.Press(UIManager.DialogManager.TopDialog!.Object.FindBelow<PracticeFriendButton>()!.Object.Get<Button>()!);
        }
    }

    [Fact]
    public void Gifts_wait_for_a_quiet_moment_and_come_one_after_another()
    {
        run.AcceptPrivacyPolicy();
        var queue = App.Controllers.BatchDialogQueue;
        queue.Add(new(500) { ItemType = ItemType.Diamonds });
        queue.Add(new(2) { ItemType = ItemType.BombBooster });
        queue.Add(new(1) { ItemType = ItemType.LevelUpChest });
        var (diamonds, bombs) = (App.Models.User.Coins.TotalCount, App.Models.User.GetBoosterData(BoosterType.BombBooster)!);
        var owned = bombs.Count.Value;
        UIManager.ChangeScreen<LevelMapLoaderScreen>();
        for (var gift = 0; gift < 3; gift++)
        {
            run.Test.Until(() => UIManager.DialogManager.TopDialog is BatchDialog { buttonsEnabled: true });
            Assert.Single(UIManager.DialogManager.Dialogs);
            run.Test.Press("thanksButton");
            run.Test.Until(() => UIManager.DialogManager.TopDialog is not BatchDialog { buttonsEnabled: true });
        }
        run.Test.Until(() => !UIManager.DialogManager.DialogsShown);
        Assert.Equal((diamonds + 500, owned + 2), (App.Models.User.Coins.TotalCount, bombs.Count.Value));
    }
}
