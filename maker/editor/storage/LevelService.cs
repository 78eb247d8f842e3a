namespace Redactor;

/// <summary>Where the editor's levels are kept. Each request ends in one answer: null, or what went wrong.</summary>
public abstract class LevelService
{
    /// <summary>Those who have levels of their own.</summary>
    public abstract IReadOnlyList<string> Users { get; }

    /// <summary>Fills the hub with the levels of its page.</summary>
    public abstract void GetAll(DBHubData hub, Action<string?> answer);

    public abstract void Save(EditorLevelData level, Action<string?> answer);

    public abstract void RemoveOne(EditorLevelData level, Action<string?> answer);
}
