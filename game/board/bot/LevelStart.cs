using Loc.Commands.Builders;

namespace Loc.Bot;

/// <summary>Starts a level that nobody sees or hears. No file is read for it: that would take longer than to play it.</summary>
public static class LevelStart
{
    /// <param name="simulation">The board stands as described, and nothing on it moves until it is told to.</param>
    /// <returns>Null when the level can't be built.</returns>
    public static Location? Build(LevelConfigData config, bool simulation = false)
    {
        Host.Current.Provide(new Content(folder: ""));
        var command = new BuildLocCommand(new() { LevelData = new DBLevelData(null) { ConfigData = config } }, simulation, preload: false);
        using var steps = command.Execute();
        while (steps.MoveNext()) Host.Current.Step();
        return command.HasFailed ? null : App.Location;
    }
}
