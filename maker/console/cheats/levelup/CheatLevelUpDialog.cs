/// <summary>Offers the steps that the event of chest and key can take now. After each one the map is shown anew.</summary>
public sealed class CheatLevelUpDialog : DataContextDialog<LevelUpCheatMenu>
{
    const int OpenedLevels = 4;

    [Bind] readonly Label infoText = null!;
    [Bind] readonly Button showChestButton = null!, showKeyButton = null!, moveChestButton = null!, expireKeyButton = null!, openChestButton = null!;
    [Bind] readonly Button restoreKeyButton = null!, restoreKeyDelayedButton = null!, restoreChestButton = null!, restoreChestDelayedButton = null!;
    [Bind] readonly Button open4LevelsButton = null!, okButton = null!;

    /// <summary>
    /// Read anew at each use, by the information text and by each call of Offer, so nothing here
    /// keeps an old answer.
    /// </summary>
    static bool IsValid => App.GameEventsManager.LevelUpEvent.IsValid;

    /// <summary>
    /// The buttons are set up only once. That is enough because each step that is taken closes the
    /// dialog, so a new state is met by a new dialog.
    /// </summary>
    protected override void OnInitialize()
    {
        base.OnInitialize();
        // With spaces the line can be broken.
        infoText.Text = $"Event Is Valid: {IsValid}\n{ContextData.GetInfoText().Replace(",", ", ")}";
        Offer(showChestButton, LevelUpEventState.Inactive, ContextData.ShowChest);
        Offer(showKeyButton, LevelUpEventState.ChestOnMap, ContextData.ShowKey);
        Offer(moveChestButton, LevelUpEventState.ChestOnMap, ContextData.MoveChest);
        Offer(expireKeyButton, LevelUpEventState.KeyOnMap, ContextData.ExpireKey);
        Offer(openChestButton, LevelUpEventState.KeyOnMap, ContextData.OpenChest);
        Offer(restoreKeyButton, LevelUpEventState.KeyExpired, ContextData.RestoreKey);
        Offer(restoreKeyDelayedButton, LevelUpEventState.KeyExpired, ContextData.RestoreKeyDelayed);
        Offer(restoreChestButton, LevelUpEventState.ChestOpened, ContextData.RestoreChest);
        Offer(restoreChestDelayedButton, LevelUpEventState.ChestOpened, ContextData.RestoreChestDelayed);
        // This button does not go through Offer, so it can be used in each state of the event, and
        // also while the event is not valid.
        AddController(open4LevelsButton, () => Do(static () => App.Models.MapProgressManager.OpenLevels(OpenedLevels, needAnim: false)));
        AddController(okButton, Close);
    }

    /// <summary>
    /// The button is active only if the event is valid and stands in exactly the given state. In
    /// KeyOnMap, for example, expireKeyButton and openChestButton are active and the other seven
    /// are not. The check of IsValid matters most for showChestButton, as State is also Inactive
    /// when there is no progress at all.
    /// </summary>
    void Offer(Button button, LevelUpEventState state, Action action)
    {
        button.ShowButtonActive(IsValid && ContextData.State == state);
        AddController(button, () => Do(action));
    }

    /// <summary>
    /// The action has to come first, so that the map is loaded with its result. If it throws, the
    /// dialog stays open and the screen is not changed.
    /// </summary>
    void Do(Action action)
    {
        action();
        Close();
        UIManager.ChangeScreen<LevelMapLoaderScreen>();
    }
}
