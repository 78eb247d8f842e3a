/// <summary>The chest on its level.</summary>
public sealed class LevelUpChestLevelIcon : BaseLevelIcon
{
    /// <summary>
    /// The base class hands this to the tap popup once, in OnCreated. ChestOnLevel always yields
    /// the chest text there, whatever step the event has reached.
    /// </summary>
    protected override LevelUpPopupLocation Location => LevelUpPopupLocation.ChestOnLevel;
    protected override string AppearAnimationName => LevelUpMapMotions.ChestAppear;
    protected override string IdleAnimationName => LevelUpMapMotions.ChestIdle;
    protected override string HideAnimationName => LevelUpMapMotions.ChestGo;
    protected override string AppearSound => App.Media.Config.LevelUpSounds.ChestAppear;
    protected override string HideSound => App.Media.Config.LevelUpSounds.ChestFly;
}
