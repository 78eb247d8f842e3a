namespace Loc.Bot;

/// <summary>Plays random levels and watches that the game stays sound.</summary>
public static class Soak
{
    /// <summary>What went wrong in the game of a <see cref="RandomLevel"/>, or null.</summary>
    public static string? Play(int number)
    {
        string? fault = null;
        try
        {
            var skill = (number % 2 == 0 ? BotSkill.BestHint : BotSkill.AnyMove) with { Boosters = .3 };
            using var game = new BotGame(RandomLevel.Create(number), number, skill, entry =>
            {
                if (entry.Kind is LogKind.Exception or LogKind.Error)
                    fault ??= $"{entry.Text}\n{(entry.Stack == "" ? Environment.StackTrace : entry.Stack)}";
            });
            game.Level.EventBus.AddHandler<GridWatch>();
            game.Play();
        }
        catch (Exception exception)
        {
            fault ??= exception.ToString();
        }
        return fault;
    }
}
