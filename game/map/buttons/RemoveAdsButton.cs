/// <summary>Tells how to be rid of adverts. Who has paid has none, and neither has a machine without them.</summary>
public sealed class RemoveAdsButton : Component
{
    [Bind] readonly Button button = null!;

    static UserData User => App.Models.User;

    protected override void OnCreated()
    {
        button.Clicked += static () => UIManager.OpenDialog<RemoveAdsDialog>();
        User.UserIsPaidChanged += Show;
        Show(User.IsPaidUser);
    }

    void Show(bool isPaid) => Object.IsOn = !isPaid && App.Controllers.Ads.HasInterstitials && App.Controllers.Store.IsAvailable;
}
