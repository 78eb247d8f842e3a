namespace Loc.Commands;

/// <summary>Turns pieces into bombs, one after another.</summary>
public sealed class AddBombsCommand(List<BombToAddData> bombsList, bool skipFixed) : LocContext, ICommand
{
    const float Interval = LocConfig.StepTime * 1.5f;

    public IEnumerator<Wait> Execute()
    {
        var elements = PlainPieces.Draw(Loc.Grid, bombsList.Count, skipFixed);
        var births = new List<Routine>();
        for (var i = 0; i < elements.Count; i++)
        {
            births.Add(Loc.View.Animator.Run(Convert(bombsList[i], bombsList[i].elementToChange ?? elements[i])));
            yield return Wait.Seconds(Interval);
        }
        foreach (var birth in births) yield return Wait.For(birth);
    }

    IEnumerator<Wait> Convert(BombToAddData bomb, Element target)
    {
        var point = target.Point;
        yield return Wait.For(Loc.ConvertElementAnimated(target, bomb.bombType, bomb.color, ElementType.ColorBomb));
        Media.Sfx.PlaySound(Media.Config.LocationSounds.ConvertMoves, pan: Loc.Grid.PanOf(point));
    }
}
