namespace Loc.Commands.Builders;

public sealed class InitLocControllersCommand(LevelConfigData config) : LocContext, ICommand
{
    public IEnumerator<Wait> Execute()
    {
        Loc.GravityController = new(Loc.Grid, config.GravityDirection);
        yield break;
    }
}
