namespace Loc.Commands;

/// <summary>Shows a bomb's birth, and places the bomb at the moment of the show that is marked for it.</summary>
public sealed class AnimateSpawnCommand(SpawnData spawnData, bool lockAfterSpawn) : LocContext, IAsyncCommand
{
    SpawnAnimation animation = null!;
    Element spawnedElement = null!;

    /// <summary>Raised with the piece when the whole show is over.</summary>
    public event Action<AnimateSpawnCommand, Element>? OnComplete;

    /// <summary>True as soon as the piece is placed.</summary>
    public bool IsCompleted { get; private set; }

    public IEnumerator<Wait> Execute()
    {
        animation = Effects.ShowSpawnAnimation(spawnData.Point, spawnData.Type, spawnData.Color, OnAnimationComplete);
        animation.AddFrameEvent(OnSpawAnimationRelease);
        yield break;
    }

    void OnSpawAnimationRelease(string name)
    {
        if (name == SpawnAnimation.RELEASE_EVENT_NAME) PrecompleteCommand();
    }

    void PrecompleteCommand()
    {
        if (IsCompleted) return;
        spawnedElement = Loc.SpawnAndAddElement(spawnData.Type, spawnData.Point, spawnData.Color, lockAfterSpawn);
        animation.AnchoredTransform = spawnedElement.Object;
        animation.Pose(spawnedElement);
        IsCompleted = true;
    }

    void OnAnimationComplete()
    {
        PrecompleteCommand();
        OnComplete.SafeInvoke(this, spawnedElement);
    }
}
