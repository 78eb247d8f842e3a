/// <summary>A booster that the player can't use yet shows no count.</summary>
public sealed class SDBBoosterItem : LuckyBoxBoosterItem
{
    [Bind] readonly SceneObject controlsContainer = null!;

    protected override void OnInitialize()
    {
        base.OnInitialize();
        controlsContainer.IsOn = ContextData.IsAvalible;
    }
}
