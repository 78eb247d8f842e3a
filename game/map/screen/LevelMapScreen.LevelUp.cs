/// <content>The chest that the player carries along, as a button at the side of the map.</content>
public sealed partial class LevelMapScreen
{
    const string APPEAR_LEVEL_UP_BUTTON_ANIM_NAME = LevelUpMapMotions.ButtonCreate;
    const float ChestFlight = 1;

    [Bind("levelUpButton")] readonly ClipPlayer levelUpButtonAnim = null!;

    static LevelUpGameEvent LevelUp => App.GameEventsManager.LevelUpEvent;

    /// <summary>Where a chest flies to.</summary>
    public Vector2 LevelUpButtonPlace => levelUpButtonAnim.Object.WorldPosition;

    /// <summary>The player has the chest, and a key to it can still come.</summary>
    static bool HasChest =>
        LevelUp is { IsValid: true, Progress: { state: LevelUpEventState.KeyOnMap or LevelUpEventState.KeyExpired, ChestShouldFly: false } }
            && LevelUp.KeyCouldBePlaced();

    void OnChestFlyToScreen(int levelNum) => Run(CreateLevelUpButton());

    void OnChestOpen() => levelUpButtonAnim.Object.IsOn = false;

    /// <summary>The button has its place in the column before it is seen, so that the chest knows where to fly.</summary>
    IEnumerator<Wait> CreateLevelUpButton()
    {
        levelUpButtonAnim.Object.IsOn = true;
        levelUpButtonAnim.Sample(APPEAR_LEVEL_UP_BUTTON_ANIM_NAME, 0);
        yield return Wait.Seconds(ChestFlight);
        levelUpButtonAnim.Play(APPEAR_LEVEL_UP_BUTTON_ANIM_NAME);
        App.Media.Sfx.PlaySound(App.Media.Config.LevelUpSounds.ChestAppear);
    }
}
