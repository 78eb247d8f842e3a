/// <summary>The player's boosters, on a board that rises from the lower edge when one is won, so that it can be seen where it goes.</summary>
public sealed class BoosterPanel : Component
{
    const float PathStep = 40, RiseSeconds = .3f, StaySeconds = .5f, PresentSpeed = 1600, Interval = .12f, HopHeight = 400;

    [Bind] readonly List<SceneObject> boosters = null!;

    readonly List<LuckyBoxBoosterItem> items = [];
    Area area = null!;
    Tween? move;

    /// <summary>So many boosters are on their way here.</summary>
    int coming;

    /// <summary>Something is still in the air.</summary>
    public bool IsAwaiting => coming > 0;

    /// <summary>Out of sight.</summary>
    float Below => -1.2f * area.Size.Y;

    /// <summary>Makes the counters, one for each booster in their usual order.</summary>
    public void Fill<T>() where T : LuckyBoxBoosterItem, new()
    {
        foreach (var booster in App.Models.User.Boosters)
        {
            items.Add(Binder.Attach<T>(boosters[items.Count]));
            items[^1].Initialize(booster);
        }
    }

    public void Rise(float seconds)
    {
        Object.IsOn = true;
        MoveTo(Object.FindAbove<BaseView>()!.BannerFloor(), seconds);
    }

    public void Sink(float seconds) => MoveTo(Below, seconds).Then(() => Object.IsOn = false);

    /// <summary>
    /// Lets what is the player's now fly home: diamonds into their counter above, boosters onto the screen's buttons where those can be seen, or else
    /// onto this panel. The numbers there wait for them. Nothing is needed any more of the view that they lay in, and more may come meanwhile.
    /// </summary>
    public IEnumerator<Wait> Welcome(IReadOnlyList<Present> presents, IBoosterBar? bar)
    {
        var boosters = new List<(IBoosterCounter Counter, int Count, SceneObject Picture)>();
        foreach (var present in presents.Where(static present => present.Count > 0))
        {
            if (present.Type == ItemType.Diamonds) UIManager.GetPermanentView<CoinsPanelView>()?.Fetch(present.Picture);
            else boosters.Add((Find((BoosterType)present.Type, bar), present.Count, Copy(present.Picture)));
            present.Leave();
        }
        if (boosters.Count == 0) yield break;
        foreach (var (counter, count, _) in boosters) counter.Await(count);
        coming += boosters.Count;
        if (bar == null)
        {
            Rise(RiseSeconds);
            yield return Wait.RealSeconds(RiseSeconds);
        }
        foreach (var (counter, count, picture) in boosters)
        {
            Fly(picture, counter, BezierUtils.GetBezierArc(picture.WorldPosition, counter.Place.WorldPosition, HopHeight), PresentSpeed, () =>
            {
                counter.Await(-count);
                coming--;
            });
            yield return Wait.RealSeconds(Interval);
        }
        yield return Wait.Until(() => coming == 0);
        yield return Wait.RealSeconds(StaySeconds);
        if (coming == 0 && Object.IsOn) Sink(RiseSeconds);
    }

    /// <summary>Lets a copy of the picture fly to the place of its booster, which then lights up.</summary>
    public void Take(SceneObject picture, BoosterType type, float speed, Action onLanded) =>
        Fly(Copy(picture), Find(type), Bow(picture.WorldPosition, Find(type).Place.WorldPosition), speed, onLanded);

    static void Fly(SceneObject copy, IBoosterCounter counter, Bezier way, float speed, Action onLanded)
    {
        var flight = copy.MoveByBezier(way, speed, PathStep);
        copy.ScaleTo(counter.Place.WorldMatrix.M11 * counter.Place.Lay().Size.X / copy.Lay().Size.X, flight.Duration).InRealTime();
        flight.InRealTime().Then(() =>
        {
            copy.Destroy();
            if (counter.Place.IsAlive)
            {
                counter.Landed.Flash();
                counter.Place.PunchScale(new(.25f), .4f, 3).InRealTime();
            }
            App.Media.Sfx.PlaySound(App.Media.Config.UISounds.SDBAddBooster);
            onLanded();
        });
    }

    /// <summary>The way that won things take: out to the right, and in from above.</summary>
    public static Bezier Bow(Vector2 start, Vector2 end)
    {
        var (way, distance) = (Vector2.Normalize(end - start), Vector2.Distance(end, start));
        return new(start, end, start + new Vector2(MathF.Abs(way.Y), -MathF.Abs(way.X)) * distance / 2, end + new Vector2(.7f) * distance / 3);
    }

    protected override void OnCreated()
    {
        area = Object.Lay();
        area.AnchoredPosition = new(0, Below);
        Object.IsOn = false;
    }

    IBoosterCounter Find(BoosterType type, IBoosterBar? bar = null) => bar?.FindCounter(type) ?? items.Find(item => item.ContextData.Type == type)!;

    SceneObject Copy(SceneObject picture)
    {
        var copy = new SceneObject(picture.Name, picture.Parent);
        copy.Lay().Size = picture.Lay().Size;
        copy.Position = picture.Position;
        copy.Reparent(Object.Parent, keepWorld: true);
        // Over everything else in the dialog, but not over the next one.
        copy.Add<Canvas>().Order = Object.FindAbove<BaseView>()!.Canvas.Order;
        copy.Add<Sprite>().Picture = picture.Get<Sprite>()!.Picture;
        return copy;
    }

    Tween MoveTo(float height, float seconds)
    {
        move?.Kill();
        return move = area.MoveAnchoredTo(new(0, height), seconds).InRealTime();
    }
}
