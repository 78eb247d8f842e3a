/// <summary>Shows how many of one booster the player has. New ones fly there.</summary>
public interface IBoosterCounter
{
    SceneObject Place { get; }

    /// <summary>The light in which one arrives.</summary>
    AnimationPlayer Landed { get; }

    /// <summary>So many more are the player's already, but still on their way here.</summary>
    /// <param name="more">Below 0 when they have arrived.</param>
    void Await(int more);
}
