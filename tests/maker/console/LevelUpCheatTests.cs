namespace Tests.Console;

public sealed class LevelUpCheatTests
{
    /// <summary>Only the steps that the event can take now are offered, and each leads on without playing.</summary>
    [Fact]
    public void The_chest_is_led_from_the_map_to_its_opening()
    {
        using var run = new MakerRun();
        App.Models.MapProgressManager.OpenLevels(20, needAnim: false);
        var chest = App.GameEventsManager.LevelUpEvent;
        chest.Progress!.ClearEvent();
        Press("showChestButton", LevelUpEventState.ChestOnMap);
        Press("showKeyButton, moveChestButton", LevelUpEventState.KeyOnMap);
        Press("openChestButton, expireKeyButton", LevelUpEventState.KeyOnMap);
        Assert.True(chest.Progress.ChestShouldOpen);
        chest.OpenChest();
        Press("restoreChestButton, restoreChestDelayedButton", LevelUpEventState.ChestOnMap);

        void Press(string offered, LevelUpEventState next)
        {
            var dialog = UIManager.OpenDialog<CheatLevelUpDialog>();
            dialog.Initialize(new(chest.Progress, chest.Config));
            run.Test.Until(() => dialog.buttonsEnabled);
            var buttons = dialog.Object.AllBelow<Button>()
                .Where(button => button.IsUsable && button.Object.Name is not ("okButton" or "open4LevelsButton")).ToList();
            Assert.Equal(offered.Split(", ").Order(), buttons.Select(button => button.Object.Name).Order());
            run.Click(buttons.Find(button => offered.StartsWith(button.Object.Name))!.Object);
            run.Test.Until(() => UIManager.ScreenManager.CurrentScreen is LevelMapScreen { Phase: ViewPhase.Shown });
            run.Test.Seconds(1);
            chest.UpdateEventState();
            Assert.Equal(next, chest.Progress.state);
        }
    }
}
