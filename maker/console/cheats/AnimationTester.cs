/// <summary>Plays the acts of both characters over the game, one after the other, so that each can be looked at for itself.</summary>
public sealed class AnimationTester : Component
{
    const int Order = DebugStatisticsPermanentView.SHOW_ORDER;
    const string Folder = "animations/", Acts = Folder + "acting/";

    AnimationPlayer player = null!;

    /// <summary>All acts, after an empty name. The figures' parts lie beside them, as pictures.</summary>
    public static string[] Names =>
    [
        "", .. Host.One<Content>().Below(Acts).Where(static path => Host.One<Content>().Find(path)!.EndsWith(".json"))
            .Select(static path => path[Folder.Length..]).Order(AlphanumericComparer.Instance),
    ];

    /// <summary>An empty name ends the show.</summary>
    public void Show(string name)
    {
        Object.IsOn = name != "";
        if (Object.IsOn) player.Play(Host.One<Content>().Animation(name), loops: true);
    }

    protected override void OnCreated()
    {
        Object.GetOrAdd<Canvas>().Order = Order;
        player = Object.Add<AnimationPlayer>();
    }
}
