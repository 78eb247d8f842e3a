/// <summary>How many of one booster the player owns, on the panel that takes in won boosters.</summary>
public class LuckyBoxBoosterItem : DataContextItem<BoosterData>, IBoosterCounter
{
    [Bind] readonly Label countText = null!;
    [Bind] readonly SceneObject count = null!, place = null!;
    [Bind] readonly AnimationPlayer landed = null!;

    int awaited;

    public SceneObject Place => place;
    public AnimationPlayer Landed => landed;

    public void Await(int more)
    {
        awaited += more;
        UpdateView(ContextData.Count.Value);
    }

    protected override void OnInitialize()
    {
        AddController(new DataListener<int>(ContextData.Count, UpdateView));
        UpdateView(ContextData.Count.Value);
    }

    /// <summary>Out of sight it hears of nothing.</summary>
    protected override void OnEnabled()
    {
        base.OnEnabled();
        if (ContextData != null) UpdateView(ContextData.Count.Value);
    }

    void UpdateView(int owned)
    {
        var shown = Math.Max(0, owned - awaited);
        countText.Text = $"{shown}";
        count.IsOn = shown > 0;
    }
}
