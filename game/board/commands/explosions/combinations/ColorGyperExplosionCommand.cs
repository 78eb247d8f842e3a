namespace Loc.Commands.Explosions;

/// <summary>
/// A colour bomb and another bomb: the free pieces of that bomb's colour become bombs of its kind, and all of them go off.
/// </summary>
public sealed class ColorGyperExplosionCommand : GyperExplosionCommand
{
    const float HIT_DELAY_IN_SECONDS = .1f;

    readonly List<Element> bombs = [];
    readonly List<AnimateSpawnCommand> animatedSpawnCommands = [];
    Element colorElement = null!, otherElement = null!;
    ElementType otherType;
    int color;

    public ColorGyperExplosionCommand() => pauseOnFinish = false;

    protected override Element Foremost => colorElement;

    public override void Initialize(Element element1, Element element2)
    {
        base.Initialize(element1, element2);
        bombs.Clear();
        animatedSpawnCommands.Clear();
        (colorElement, otherElement) = element1.Type == ElementType.ColorBomb ? (element1, element2) : (element2, element1);
        (otherType, color) = (otherElement.Type, otherElement.Colorizer!.Color);
    }

    protected override IEnumerator<Wait> Explode()
    {
        var sounds = Media.Config.GyperReactionsSounds;
        yield return Wait.For(Meet(otherType == ElementType.FlyBomb ? sounds.FlyBombGyperReaction : sounds.BombBombGyperReaction));
        yield return Wait.Seconds(Breath);
        Remove(colorElement, otherType);
        Remove(otherElement, ElementType.ColorBomb);

        var flashes = new ColorFlashes(matchPoint, ColorAnimationsType.Gyper);
        AddScore();
        yield return Wait.For(flashes.Play(() => HitTargets(flashes)));
        yield return Wait.Until(() => animatedSpawnCommands.TrueForAll(static command => command.IsOver));

        var commands = new List<ICommand>();
        foreach (var bomb in bombs)
            if (bomb.Exploader?.Command is { } command) commands.Add(command);
        yield return Wait.For(new SimultaneousMultiCommand(commands, LocConfig.StepTime * .1f, 0).Execute());
    }

    void AddScore()
    {
        if (otherType == ElementType.AreaBomb) AddScore(GyperExplosionType.AREA_COLOR);
        else if (otherType is ElementType.RowBomb or ElementType.ColumnBomb) AddScore(GyperExplosionType.DIRECTION_COLOR);
        else if (otherType == ElementType.FlyBomb) AddScore(GyperExplosionType.COLOR_FLY);
    }

    IEnumerator<Wait> HitTargets(ColorFlashes flashes)
    {
        foreach (var element in Loc.Grid.FindElementsOfColor(color))
        {
            if (element.Armor!.IsDestroyed || element.Exploader is { IsDeactivated: true } || !Loc.Grid.Exist(element.Point)) continue;
            if (element.Type != ElementType.Simple && !element.Armor.IsLocked) Collect(element);
            flashes.Send(element.Point, Strike(element));
            yield return Wait.Seconds(HIT_DELAY_IN_SECONDS);
        }
    }

    /// <summary>What the flash does to a piece is settled when it is sent.</summary>
    Action Strike(Element element)
    {
        var target = element.Point;
        var (isSimple, isCovered) = (element.Type == ElementType.Simple, Loc.Grid[target.ToLayer(Layer.Blocker)] != null);
        if (isCovered || isSimple && element.Armor!.IsLocked)
            return () => Loc.Grid.Hit(target, ElementType.ColorBomb, HitType.Dirrect, matchPoint);
        return isSimple ? () => Convert(target) : static () => { };
    }

    void Convert(Point target)
    {
        Loc.Grid.Hit(target, ElementType.ColorBomb, HitType.UndetectableKill, matchPoint);
        // Something that stood before the piece has taken the hit in its place.
        if (Loc.Grid[target] != null) return;
        var command = new AnimateSpawnCommand(new(GetSpawnType(), target, color), false);
        command.OnComplete += OnSpawnComplete;
        animatedSpawnCommands.Add(command);
        Loc.Queue.ExecuteSimultaniously(command, StepQueuePriority.Automatch);
    }

    void OnSpawnComplete(AnimateSpawnCommand command, Element element)
    {
        command.OnComplete -= OnSpawnComplete;
        if (element.Exploader != null) Collect(element);
    }

    /// <summary>From now on the bomb waits for the end of the show, whatever hits it.</summary>
    void Collect(Element bomb)
    {
        bomb.Exploader?.Deactivate();
        bombs.Add(bomb);
    }

    ElementType GetSpawnType() => otherType is not (ElementType.RowBomb or ElementType.ColumnBomb) ? otherType
        : Host.Current.Random.Next(10) < 5 ? ElementType.RowBomb : ElementType.ColumnBomb;
}
