namespace Redactor;

/// <summary>Where the editor's levels are kept. Each request ends in one answer: null, or what went wrong.</summary>
public abstract class LevelService
{
    /// <summary>Those who have levels of their own.</summary>
    public abstract IReadOnlyList<string> Users { get; }

    /// <summary>Levels can be kept from the other makers.</summary>
    public virtual bool HasPrivateLevels => false;

    /// <summary>The service that the settings name, or else the project's own files.</summary>
    public static LevelService Choose() => BuildConfig.Instance["editor"] is { Length: > 0 } address ? new LevelServer(address) : new LevelFiles(LevelFiles.Find());

    /// <summary>Fills the hub with the levels of its page.</summary>
    public abstract void GetAll(DBHubData hub, Action<string?> answer);

    public abstract void Save(EditorLevelData level, Action<string?> answer);

    public abstract void RemoveOne(EditorLevelData level, Action<string?> answer);
}
