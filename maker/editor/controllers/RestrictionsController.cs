using Redactor.Restrictions;

namespace Redactor;

/// <summary>Says what keeps a level from being played, and what else seems odd in it.</summary>
public sealed class RestrictionsController
{
    readonly LevelRestrictions restrictions = new();
    string told = "";

    /// <summary>Goes on unless a rule forbids it. What only seems odd is told once, and the maker may go on all the same.</summary>
    /// <param name="play">Without it the maker only wants to know, and hears what is new.</param>
    public void Check(LevelConfigData level, Action? play = null)
    {
        var (problems, hints) = (GetRestrictionMessage(level), Lines(restrictions.GetHints(level)));
        var isNew = told != problems + hints;
        told = problems + hints;
        if (problems == "" && (hints == "" || !isNew)) play?.Invoke();
        else if (isNew || play != null) UIManager.OpenDialog<RestrictionsRedactorDialog>().Initialize(problems, hints, play);
    }

    /// <summary>One line for each complaint, or nothing at all.</summary>
    public string GetRestrictionMessage(LevelConfigData levelData) => Lines(restrictions.GetMessages(levelData));

    static string Lines(List<string> messages) => string.Join('\n', messages.Select(static message => $"- {message}"));
}
