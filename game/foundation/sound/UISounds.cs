namespace Core;

public sealed class UISounds : SoundSet
{
    public string Click => Clip();
    public string DialogIn => Clip();
    public string DialogOut => Clip();
    public string PurchaseCoins => Clip();
    public string SDBOpenTile => Clip();
    public string SDBAddBooster => Clip();
    public string SDBCheckMark => Clip();
    public string SDBAddCoins => Clip();
    public string PrelevelGift => Clip();
    public string UnlockLevelIcon => Clip();
    public string GoalAnnounceAppear => Clip();
    public string DiamondsAdded => Clip();
    public string Star1 => Clip();
    public string Star2 => Clip();
    public string Star3 => Clip();
}
