namespace Loc.View.Elements.Controllers;

/// <summary>Fires again and again, with a new command for each shot.</summary>
public sealed class StaticExploader : Exploader
{
    public Func<ExplosionCommand> explosionGenerator { get; set; } = null!;

    public override ExplosionCommand Command => explosionGenerator();

    public override bool IsDeactivated => false;
}
