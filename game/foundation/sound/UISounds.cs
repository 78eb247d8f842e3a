namespace Core;

public sealed class UISounds : SoundSet
{
    public string Click => Clip();
    public string Press => Clip();
    public string Hover => Clip();
    public string Tab => Clip();
    public string DoorClose => Clip();
    public string DoorOpen => Clip();
    public string StoryPage => Clip();
    public string StoryPicture1 => Clip();
    public string StoryPicture2 => Clip();
    public string StoryPicture3 => Clip();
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
    public string WinRays => Clip();
    public string WinPetals => Clip();
    public string Step1 => Clip();
    public string Step2 => Clip();
    public string Step3 => Clip();
    public string ShopTill => Clip();
    public string Invitation => Clip();
}
