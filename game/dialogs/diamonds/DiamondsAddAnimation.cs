/// <summary>
/// Diamonds that fly along a curve: a large one first, then smaller and smaller ones after it. It shows an addition and makes none, goes
/// on while the game is paused, and is gone when the last diamond has arrived.
/// </summary>
public sealed class DiamondsAddAnimation : Component
{
    const string path = "Prefabs/UI/Components/";
    const float Speed = 1200, PathStep = 40, GrowSeconds = .5f, ShrinkSeconds = .4f, AppearInterval = .16f, GlowSeconds = .3f;

    /// <summary>The width of a diamond: when it begins to fly, at the height of its entrance, and how much less each following one has.</summary>
    const float Side = 100, GrownSide = 300, SideStep = 12;

    [Bind] readonly SceneObject particleDiamondMain = null!, glowParticleSystem = null!;
    [Bind] readonly List<SceneObject> particlesDiamonds = null!;
    [Bind] readonly AnimationPlayer glow = null!;

    /// <param name="icon">Where the curve begins. The first diamond is as large at first, so that it can take the icon's place unseen.</param>
    /// <param name="onBeginFly">The first diamond leaves.</param>
    /// <param name="onArrived">Hears of each diamond that arrives whether it is the first, and whether it is the last.</param>
    public static DiamondsAddAnimation Create(SceneObject parent, SceneObject icon, Bezier bezier, Action onBeginFly, Action<bool, bool> onArrived)
    {
        var made = Make(parent, bezier);
        made.Animate(icon, bezier, onBeginFly, onArrived);
        return made;
    }

    /// <summary>The same after a flash of light behind the first diamond, which takes the icon's place at once.</summary>
    public static DiamondsAddAnimation CreateWithGlow(SceneObject parent, SceneObject icon, Bezier bezier, Action onBeginFly,
        Action<bool, bool> onArrived)
    {
        var made = Make(parent, bezier);
        (made.glowParticleSystem.IsOn, made.glowParticleSystem.WorldPosition) = (true, bezier.P1);
        made.glow.Play();
        made.Replace(icon);
        DelayedCalls.AddDelayedAction(() =>
        {
            if (made.IsAlive) made.Animate(icon, bezier, onBeginFly, onArrived);
        }, GlowSeconds);
        return made;
    }

    /// <summary>Without any ado, and over all views, whatever becomes of them meanwhile.</summary>
    /// <param name="size">The width that the first one has at the start.</param>
    public static void CreateAtOnce(float size, Bezier bezier, Action<bool, bool> onArrived)
    {
        var made = Make(BaseManager.UiTransform, bezier);
        made.Object.GetOrAdd<Canvas>().Order = PermanentViewManager.PERMANENTVIEW_SORTING_ORDER - 1;
        made.particlesDiamonds.Insert(0, made.particleDiamondMain);
        for (var i = 0; i < made.particlesDiamonds.Count; i++)
        {
            (made.particlesDiamonds[i].IsOn, made.particlesDiamonds[i].Scale) = (true, new(i == 0 ? size : Side));
            made.Follow(i + 1, bezier, onArrived);
        }
    }

    /// <summary>The curve that goes out level and comes in from below or above.</summary>
    [Spare] public static Bezier GetBezier(Vector2 start, Vector2 finish, float multiplier) =>
        BezierUtils.GetBezierSide(start, finish, multiplier);

    static DiamondsAddAnimation Make(SceneObject parent, Bezier bezier)
    {
        var thing = Host.Current.Templates.Create(path + nameof(DiamondsAddAnimation), parent);
        var made = Binder.Attach<DiamondsAddAnimation>(thing);
        (made.glowParticleSystem.IsOn, made.glow.HidesAtEnd) = (false, true);
        foreach (var diamond in made.particlesDiamonds.Prepend(made.particleDiamondMain)) (diamond.IsOn, diamond.WorldPosition) = (false, bezier.P1);
        return made;
    }

    /// <summary>Nobody sees that it is another one.</summary>
    void Replace(SceneObject icon)
    {
        particleDiamondMain.IsOn = true;
        particleDiamondMain.Scale = new(Object.ToLocal(icon.ToWorld(new(icon.Lay().Size.X, 0))).X - Object.ToLocal(icon.WorldPosition).X);
        icon.GetOrAdd<Group>().Alpha = 0;
    }

    void Animate(SceneObject icon, Bezier bezier, Action onBeginFly, Action<bool, bool> onArrived)
    {
        Replace(icon);
        var flight = new Sequence(particleDiamondMain);
        flight.Append(particleDiamondMain.ScaleTo(GrownSide, GrowSeconds)).Append(particleDiamondMain.ScaleTo(Side, GrowSeconds));
        for (var i = 0; i < particlesDiamonds.Count; i++)
        {
            var diamond = particlesDiamonds[i];
            diamond.Scale = new(Side);
            flight.CallAt((i + 1) * AppearInterval, () => diamond.IsOn = true);
        }
        flight.Call(() =>
        {
            for (var i = 0; i < particlesDiamonds.Count; i++) Follow(i + 1, bezier, onArrived);
            onBeginFly();
        });
        particleDiamondMain.MoveByBezier(bezier, Speed, PathStep, sequence: flight);
        flight.InRealTime().Then(() => particleDiamondMain.IsOn = false);
    }

    void Follow(int number, Bezier bezier, Action<bool, bool> onArrived)
    {
        var diamond = particlesDiamonds[number - 1];
        diamond.ScaleTo(Side - SideStep * number, ShrinkSeconds).InRealTime();
        var flight = new Sequence(diamond).Wait(number * number * .01f + number * .05f);
        diamond.MoveByBezier(bezier, Speed, PathStep, sequence: flight);
        flight.InRealTime().Then(() =>
        {
            var isLast = number == particlesDiamonds.Count;
            diamond.IsOn = false;
            onArrived(number == 1, isLast);
            if (isLast) Object.Destroy();
        });
    }
}
