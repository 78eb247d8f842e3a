namespace Loc.Models;

/// <summary>Everything that has scored since the level began, in order.</summary>
public sealed class ScoreLog
{
    /// <summary>Raised after each new line.</summary>
    public event Action? Changed;

    public List<ScoreMessage> Messages { get; } = [];

    public static ScoreLog Current => Host.One<ScoreLog>();

    public void AddMessage(ScoreMessage message)
    {
        Messages.Add(message);
        Changed.SafeInvoke();
    }
}
