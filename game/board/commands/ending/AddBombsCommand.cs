namespace Loc.Commands;

/// <summary>Turns pieces into bombs, one after another.</summary>
public sealed class AddBombsCommand(List<BombToAddData> bombsList, bool skipFixed) : LocContext, ICommand
{
    const float Interval = LocConfig.StepTime * 1.5f;

    int animationsLeft;

    public IEnumerator<Wait> Execute()
    {
        var elements = PlainPieces.Draw(Loc.Grid, bombsList.Count, skipFixed);
        animationsLeft = elements.Count;
        for (var i = 0; i < elements.Count; i++)
        {
            Convert(bombsList[i], bombsList[i].elementToChange ?? elements[i]);
            yield return Wait.Seconds(Interval);
        }
        while (animationsLeft > 0) yield return Wait.EndOfStep;
    }

    void Convert(BombToAddData bomb, Element target)
    {
        var point = target.Point;
        target.Armor!.Hit(ElementType.ColorBomb, HitType.ForceKill);
        Effects.ShowBombAdd(bomb.bombType.ToString(), bomb.color, point, () =>
        {
            Loc.SpawnAndAddElement(bomb.bombType, point, bomb.color);
            animationsLeft--;
            Media.Sfx.PlaySound(Media.Config.LocationSounds.ConvertMoves, pan: Loc.Grid.PanOf(point));
        });
    }
}
