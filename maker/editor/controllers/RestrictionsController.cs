using Redactor.Restrictions;

namespace Redactor;

/// <summary>Says what keeps a level from being played.</summary>
public sealed class RestrictionsController
{
    readonly LevelRestrictions restrictions = new();

    /// <summary>Tells what has to be mended before the level can be played, if anything has.</summary>
    public bool ShowProblems(LevelConfigData level)
    {
        var problems = GetRestrictionMessage(level);
        if (problems == "") return false;
        UIManager.OpenDialog<RestrictionsRedactorDialog>().Initialize(problems);
        return true;
    }

    /// <summary>One line for each complaint, or nothing at all.</summary>
    public string GetRestrictionMessage(LevelConfigData levelData) =>
        string.Join('\n', restrictions.GetMessages(levelData).Select(static message => $"- {message}"));
}
