/// <summary>When adverts come between levels. The server's configuration document says so; without one there are none.</summary>
public sealed class AdsConfigData
{
    public FSAdsItemData? CompleteLevelAdsData { get; private set; }
    public FSAdsItemData? GameoverAdsData { get; private set; }

    /// <summary>Seconds between two adverts, whatever their rules say; below zero each rule has its own.</summary>
    public int FSAdsInterval { get; private set; } = -1;

    /// <summary>The highest completed level from which on they come.</summary>
    public int FullScreenAddFromLevel { get; private set; } = 8;

    public void Update(ParseConfigData data)
    {
        (CompleteLevelAdsData, GameoverAdsData) = (data.GetFsAds("interlevel"), data.GetFsAds("gameover"));
        FSAdsInterval = data.FSAdsInterval;
        if (data.FullScreenAds > 0) FullScreenAddFromLevel = data.FullScreenAds;
    }
}
