/// <summary>Shows another game of the makers and leads to it. Where there is none, it isn't there either.</summary>
public sealed class PromoImageShower : Component
{
    [Bind("GamePromoImage")] readonly Sprite image = null!;
    [Bind("PromoButton")] readonly Button button = null!;

    string? definedGameName;

    /// <summary>Fills the whole view and leads to the store; a small one leads to the large one first.</summary>
    public bool IsFSPromo { get; set; }

    /// <summary>The button can be used.</summary>
    public bool Active
    {
        get => button.IsInteractable;
        set => button.IsInteractable = value;
    }

    /// <summary>Shows this game, or any.</summary>
    public void UpdateGamePromo(string? name = null)
    {
        var games = App.Models.RemoteConfig;
        definedGameName = name ?? games.GetRandomGameName();
        image.Picture =
            definedGameName == null ? null : IsFSPromo ? games.GetPromoInterstitial(definedGameName) : games.GetPromoImage(definedGameName);
        Object.IsOn = AppConfig.CrossPromoEnabled && image.Picture != null;
    }

    protected override void OnCreated() => button.Clicked += OnPromoClicked;

    void OnPromoClicked()
    {
        if (IsFSPromo) App.Controllers.Ads.OpenFSPromo(definedGameName!);
        else App.Controllers.Ads.ShowPromoInterstitial(definedGameName);
    }
}
