namespace Loc.Models.Config;

/// <summary>A list of goals that can be edited.</summary>
public interface ITasksConfig
{
    event Action? ChangeTaskEvent;
    List<RemoveTaskConfigData> Tasks { get; }

    /// <summary>Puts one goal where another one stands; without an old one it is added, without a new one the old one goes.</summary>
    void Replace(RemoveTaskConfigData? old, RemoveTaskConfigData? task);
}
