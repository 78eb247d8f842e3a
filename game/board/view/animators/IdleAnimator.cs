namespace Loc.View.Elements;

/// <summary>Lets a piece live while nobody touches it. An effect that moves the piece has the say as long as it lasts.</summary>
public sealed class IdleAnimator : ElementContextBehaviour
{
    IdleAnimation animation = null!;
    EffectClip clip = null!;
    Pose pose = Pose.None;
    int frame, hp;

    public override void OnAdd()
    {
        base.OnAdd();
        Choose();
        // Pieces side by side must not move as one.
        frame = (Element.Point.X * 37 + Element.Point.Y * 61) % clip.Frames;
    }

    protected override void OnCreated() => animation = new SceneObject("Idle", Object).Add<IdleAnimation>();

    protected override void OnUpdate()
    {
        if (!Added || Object.Host.Clock.Delta == 0) return;
        if (hp != Element.Armor?.Hp) Choose();
        frame = (frame + 1) % clip.Frames;
        // The colours of a new board are drawn when all pieces are there.
        (animation.Frame, animation.Order, animation.Color) = (frame, Element.Renderer.SortingOrder, Element.Colorizer?.Color ?? 0);
        (animation.IsVisible, animation.Mask) = (Element.Renderer.IsSpriteEnabled, Element.Renderer.Mask);
        if (Object.Pose == Pose.None || Object.Pose == pose) Object.Pose = pose = animation.File!.Poses[frame];
    }

    protected override void OnDisabled() => Object.Pose = Pose.None;

    void Choose()
    {
        hp = Element.Armor?.Hp ?? 0;
        clip = Element.Kind.Idle.AtOrLast(Math.Max(0, hp - 1));
        animation.File = clip.File;
        // Nobody sees it where there are no files.
        Enabled = !clip.File.IsMissing;
    }
}
