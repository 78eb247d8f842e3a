namespace Loc.Models.Config;

/// <summary>A list of goals that can be edited.</summary>
public interface ITasksConfig
{
    event Action? ChangeTaskEvent;
    List<RemoveTaskConfigData> Tasks { get; }
    void AddTask(RemoveTaskConfigData task);
    void RemoveTask(RemoveTaskConfigData task);
    void UpdateTask(RemoveTaskConfigData task);
}
