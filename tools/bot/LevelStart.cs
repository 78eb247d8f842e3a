using Loc.Commands.Builders;

namespace Loc.Bot;

/// <summary>Starts a level without the rest of the game.</summary>
public static class LevelStart
{
    /// <param name="simulation">The board stands as described, and nothing on it moves until it is told to.</param>
    /// <param name="content">The pictures, for who wants to see the level. Else no file is read: that would take longer than to play it.</param>
    /// <returns>Null when the level can't be built.</returns>
    public static Location? Build(LevelConfigData config, bool simulation = false, Content? content = null)
    {
        Host.Current.Provide(content ?? new(folder: ""));
        var command = new BuildLocCommand(new() { LevelData = new DBLevelData(null) { ConfigData = config } }, simulation, preload: content != null);
        using var steps = command.Execute();
        while (steps.MoveNext()) Host.Current.Step();
        return command.HasFailed ? null : Location.Current;
    }
}
