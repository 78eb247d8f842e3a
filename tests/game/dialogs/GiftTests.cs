using Tests.Shell;

namespace Tests.Dialogs;

public sealed class GiftTests : IDisposable
{
    readonly GameRun run = new();

    public void Dispose() => run.Dispose();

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
