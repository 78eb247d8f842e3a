namespace Loc.Models.Config;

/// <summary>Which two swapped elements set off which explosion. A pair's command is made once for a level and used again each time.</summary>
public sealed class ReactionsConfig
{
    public Dictionary<SwipePair, GyperExplosionCommand> GyperReartionCommands { get; } = new()
    {
        [new(ElementType.RowBomb, ElementType.RowBomb)] = new DirectedDirectedExplosionCommand(),
        [new(ElementType.RowBomb, ElementType.ColumnBomb)] = new DirectedDirectedExplosionCommand(),
        [new(ElementType.ColumnBomb, ElementType.ColumnBomb)] = new DirectedDirectedExplosionCommand(),
        [new(ElementType.RowBomb, ElementType.AreaBomb)] = new DirectedAreaExplosionCommand(),
        [new(ElementType.RowBomb, ElementType.FlyBomb)] = new DirectedFlyExplosionCommand(),
        [new(ElementType.RowBomb, ElementType.ColorBomb)] = new ColorGyperExplosionCommand(),
        [new(ElementType.ColumnBomb, ElementType.AreaBomb)] = new DirectedAreaExplosionCommand(),
        [new(ElementType.ColumnBomb, ElementType.FlyBomb)] = new DirectedFlyExplosionCommand(),
        [new(ElementType.ColumnBomb, ElementType.ColorBomb)] = new ColorGyperExplosionCommand(),
        [new(ElementType.AreaBomb, ElementType.AreaBomb)] = new AreaAreaExplosionCommand(),
        [new(ElementType.AreaBomb, ElementType.FlyBomb)] = new AreaFlyExplosionCommand(),
        [new(ElementType.AreaBomb, ElementType.ColorBomb)] = new ColorGyperExplosionCommand(),
        [new(ElementType.FlyBomb, ElementType.FlyBomb)] = new FlyFlyExplosionCommand(),
        [new(ElementType.FlyBomb, ElementType.ColorBomb)] = new ColorGyperExplosionCommand(),
        [new(ElementType.ColorBomb, ElementType.ColorBomb)] = new ColorColorExplosionCommand(),
    };

    /// <summary>The command of two bombs, armed with them in this order; null when they do nothing together.</summary>
    public GyperExplosionCommand? FindGyperReartionCommand(Element element1, Element element2)
    {
        var command = FindCommand(element1.Type, element2.Type);
        command?.Initialize(element1, element2);
        return command;
    }

    /// <summary>The command of two kinds in either order, as it stands.</summary>
    public GyperExplosionCommand? FindCommand(ElementType type1, ElementType type2)
    {
        var pair = new SwipePair(type1, type2);
        return GyperReartionCommands.GetValueOrDefault(pair) ?? GyperReartionCommands.GetValueOrDefault(pair.Switch());
    }

    public static bool HasGyperReartion(Element element1, Element element2) =>
        ElementTypeMap.IsBomb(element1.Type) && ElementTypeMap.IsBomb(element2.Type);

    public static bool IsSimpleColored(Element element) => element.Type is ElementType.Simple or ElementType.SpinShooter;

    /// <summary>A colour bomb and a piece whose colour it can take.</summary>
    public static bool HasSimpleReaction(Element element1, Element element2) => FindColorBomb(element1, element2) != null;

    /// <summary>The explosion of a colour bomb that takes the other piece's colour; null for any other pair.</summary>
    public ExplosionCommand? ConstructSimpleReactionCommand(Element element1, Element element2)
    {
        if (FindColorBomb(element1, element2)?.Exploader is not ColorBombExploader exploader) return null;
        MediaController.Current.Sfx.PlaySound(MediaController.Current.Config.LocationSounds.Swap);
        exploader.SetElements(element1, element2);
        return exploader.Command;
    }

    static Element? FindColorBomb(Element element1, Element element2)
    {
        if (element1.Type == ElementType.ColorBomb && IsSimpleColored(element2)) return element1;
        return element2.Type == ElementType.ColorBomb && IsSimpleColored(element1) ? element2 : null;
    }
}
