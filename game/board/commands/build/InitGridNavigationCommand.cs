namespace Loc.Commands.Builders;

/// <summary>Lays the level's fall paths and joins the pipes along them.</summary>
public sealed class InitGridNavigationCommand(LevelConfigData levelData) : LocContext, ICommand
{
    public IEnumerator<Wait> Execute()
    {
        Loc.GridNavigation = NavigationExtensions.GetGridNavigation(levelData);
        Pipe.JoinAll(Loc.GridNavigation, Loc.View.DecorGrid);
        yield break;
    }
}
