namespace Loc.View.Elements.Controllers;

/// <summary>A colour bomb explodes in one way by itself, and in another when it is swapped with a piece.</summary>
public sealed class ColorBombExploader : Exploader
{
    ExplosionCommand defaultCommand = null!;
    ExplosionCommand? pairedCommand;

    public override ExplosionCommand Command
    {
        get => pairedCommand ?? defaultCommand;
        set => pairedCommand = value;
    }

    public override void Initialize(ExplosionCommand command) => defaultCommand = command;

    /// <summary>Arms the bomb for the swap of these two, of which it is one.</summary>
    public void SetElements(Element element1, Element element2) => Command = new ColorExplosionCommand(element1, element2);

    protected override void OnDisabled() => pairedCommand = null;
}
