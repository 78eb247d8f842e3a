using Redactor.Restrictions;

namespace Redactor;

/// <summary>Says what keeps a level from being played.</summary>
public sealed class RestrictionsController
{
    readonly LevelRestrictions restrictions = new();

    /// <summary>One line for each complaint, or nothing at all.</summary>
    public string GetRestrictionMessage(LevelConfigData levelData) =>
        string.Join('\n', restrictions.GetMessages(levelData).Select(static message => $"- {message}"));
}
