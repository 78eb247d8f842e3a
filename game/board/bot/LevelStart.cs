using Loc.Commands.Builders;

namespace Loc.Bot;

/// <summary>Starts a level that no screen shows.</summary>
public static class LevelStart
{
    /// <param name="simulation">The board stands as described, and nothing on it moves until it is told to.</param>
    /// <returns>Null when the level can't be built.</returns>
    public static Location? Build(LevelConfigData config, bool simulation = false)
    {
        var command = new BuildLocCommand(new() { LevelData = new DBLevelData(null) { ConfigData = config } }, simulation);
        using var steps = command.Execute();
        while (steps.MoveNext()) Host.Current.Step();
        return command.HasFailed ? null : App.Location;
    }
}
