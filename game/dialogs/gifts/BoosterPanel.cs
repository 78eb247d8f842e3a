/// <summary>The player's boosters, on a board that rises from the lower edge when one is won, so that it can be seen where it goes.</summary>
public sealed class BoosterPanel : Component
{
    const float PathStep = 40;

    [Bind] readonly List<SceneObject> boosters = null!;

    readonly List<LuckyBoxBoosterItem> items = [];
    Area area = null!;

    /// <summary>Out of sight.</summary>
    float Below => -1.2f * area.Size.Y;

    /// <summary>Above the banner, for those who see one.</summary>
    float Floor => App.Models.User.IsPaidUser ? 0 : Object.FindAbove<BaseView>()!.BannerAdHeight();

    /// <summary>Makes the counters, one for each booster in their usual order.</summary>
    public void Fill<T>() where T : LuckyBoxBoosterItem, new()
    {
        foreach (var booster in App.Models.User.Boosters)
        {
            items.Add(Binder.Attach<T>(boosters[items.Count]));
            items[^1].Initialize(booster);
        }
    }

    public void Rise(float seconds) => MoveTo(Floor, seconds);

    public void Sink(float seconds) => MoveTo(Below, seconds);

    /// <summary>Lets a picture fly in a bow to the place of its booster, which then lights up.</summary>
    public void Take(SceneObject picture, BoosterType type, float speed, Action onLanded)
    {
        var item = items.Find(item => item.ContextData.Type == type)!;
        var (start, end) = (picture.WorldPosition, item.Place.WorldPosition);
        var (way, distance) = (Vector2.Normalize(end - start), Vector2.Distance(end, start));
        var path = new Bezier(start, end, start + new Vector2(MathF.Abs(way.Y), -MathF.Abs(way.X)) * distance / 2, end + new Vector2(.7f) * distance / 3);
        picture.MoveByBezier(path, speed, PathStep).InRealTime().Then(() =>
        {
            item.Flash();
            App.Media.Sfx.PlaySound(App.Media.Config.UISounds.SDBAddBooster);
            onLanded();
        });
    }

    protected override void OnCreated()
    {
        area = Object.Lay();
        area.AnchoredPosition = new(0, Below);
    }

    void MoveTo(float height, float seconds) => area.MoveAnchoredTo(new(0, height), seconds).InRealTime();
}
