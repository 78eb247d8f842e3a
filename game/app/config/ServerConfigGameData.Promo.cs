using SkiaSharp;

/// <content>Other games of the makers, and their pictures: a small one, and one for the whole view.</content>
public sealed partial class ServerConfigGameData
{
    const double DaysOfPictures = 7;

    List<PromoGame> promoGames = [];

    static GameFiles Files => Host.One<GameFiles>();

    /// <summary>One that can be shown over the whole view; null when there is none.</summary>
    public string? GetRandomGameName()
    {
        var ready = promoGames.FindAll(static game => Files.Has(FullPicture(game.Name)));
        return ready.Count == 0 ? null : ready[Host.Current.Random.Next(ready.Count)].Name;
    }

    public Picture? GetPromoImage(string name) => Read(SmallPicture(name));

    public Picture? GetPromoInterstitial(string name) => Read(FullPicture(name));

    /// <summary>Shows the game's page in the store.</summary>
    public void OpenPromoURL(string name)
    {
        if (promoGames.Find(game => game.Name == name) is not { } game) return;
        Log.Info("Show app in store with ID " + game.Id);
        Host.One<Device>().Open(AppConfig.LinkPromotions + game.Id);
    }

    static string SmallPicture(string name) => $"promo_{name}.png";

    static string FullPicture(string name) => $"promo_{name}_fs.jpg";

    static Picture? Read(string file) => Files.Read(file, Host.One<Content>().ForeignPicture);

    void SetPromoGames(List<PromoGame> games)
    {
        promoGames = games;
        if (!AppConfig.CrossPromoEnabled || BuildConfig.Instance["statics"] is not { Length: > 0 } statics) return;
        var screen = Host.Current.Screen;
        var shape = (screen.IsTablet ? "_tablet" : "_phone") + (screen.Size.X < screen.Size.Y ? "_portrait" : "_landscape");
        foreach (var game in games)
        {
            Keep($"{statics}/{game.Name}.png", SmallPicture(game.Name), SKEncodedImageFormat.Png);
            Keep($"{statics}/{game.Name}{shape}.jpg", FullPicture(game.Name), SKEncodedImageFormat.Jpeg);
        }
    }

    static void Keep(string address, string file, SKEncodedImageFormat format)
    {
        if (Files.Written(file) is { } written && (TimeUtils.Now - written).TotalDays < DaysOfPictures) return;
        GraphUtil.LoadImgFromURL(address, picture => Files.Write(file, picture.Encode(format)),
            () => Log.Warning("IOError while loading promo image:" + address));
    }
}
