namespace Loc.View.Animations;

/// <summary>The birth of a piece. It follows the piece as soon as that is there.</summary>
public sealed class SpawnAnimation : ConfiguredDragonBonesAnimation
{
    /// <summary>The marked moment at which the piece is to appear.</summary>
    public const string RELEASE_EVENT_NAME = "event_converted";

    public SceneObject? AnchoredTransform { get; set; }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        if (AnchoredTransform.Exists()) Object.Position = AnchoredTransform.Position;
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        AnchoredTransform = null;
    }
}
