namespace Loc.Commands.Explosions;

/// <summary>The explosions that go off once the board has settled. Ends with the level.</summary>
public sealed class PostponedExplosions
{
    List<ExplosionCommand> waiting = [];

    public static PostponedExplosions Current => Host.One<PostponedExplosions>();

    public void Add(ExplosionCommand command) => waiting.Add(command);

    public void Clear() => waiting.Clear();

    /// <summary>Hands out what waits now; what is added later waits for the next time.</summary>
    public List<ExplosionCommand> Take()
    {
        var taken = waiting;
        waiting = [];
        return taken;
    }
}
