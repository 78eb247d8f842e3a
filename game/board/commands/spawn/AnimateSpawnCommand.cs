namespace Loc.Commands;

/// <summary>Shows a bomb's birth, and places the bomb at the moment of the show that is marked for it. The queue goes on from there.</summary>
public sealed class AnimateSpawnCommand(SpawnData spawnData, bool lockAfterSpawn) : AsyncCommand
{
    /// <summary>Raised with the piece when the whole show is over.</summary>
    public event Action<AnimateSpawnCommand, Element>? OnComplete;

    protected override IEnumerator<Wait> Work()
    {
        var birth = Effects.ShowSpawnAnimation(spawnData.Point, spawnData.Type, spawnData.Color);
        yield return birth.Reaches(SpawnAnimation.RELEASE_EVENT_NAME);
        var piece = Loc.SpawnAndAddElement(spawnData.Type, spawnData.Point, spawnData.Color, lockAfterSpawn);
        birth.AnchoredTransform = piece.Object;
        birth.Pose(piece);
        FreeQueue();
        yield return birth.Ended;
        OnComplete.SafeInvoke(this, piece);
    }
}
