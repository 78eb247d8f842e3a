/// <summary>How many of one booster the player owns, on the panel that takes in won boosters.</summary>
public class LuckyBoxBoosterItem : DataContextItem<BoosterData>
{
    [Bind] readonly Label countText = null!;
    [Bind] readonly SceneObject count = null!, place = null!;
    [Bind] readonly AnimationPlayer landed = null!;

    /// <summary>So many are the player's already, but still on their way here.</summary>
    int awaited;

    /// <summary>Where a won booster lands.</summary>
    public SceneObject Place => place;

    /// <param name="more">Below 0 when they have arrived.</param>
    public void Await(int more)
    {
        awaited += more;
        UpdateView(ContextData.Count.Value);
    }

    /// <summary>Shows that one has arrived.</summary>
    public void Flash()
    {
        landed.Flash();
        place.PunchScale(new(.25f), .4f, 3).InRealTime();
    }

    protected override void OnInitialize()
    {
        AddController(new DataListener<int>(ContextData.Count, UpdateView));
        UpdateView(ContextData.Count.Value);
    }

    void UpdateView(int owned)
    {
        var shown = Math.Max(0, owned - awaited);
        countText.Text = $"{shown}";
        count.IsOn = shown > 0;
    }
}
