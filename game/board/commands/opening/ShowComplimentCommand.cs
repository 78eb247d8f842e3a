namespace Loc.Commands;

/// <summary>Praises a good move while the level goes on.</summary>
[Spare]
public sealed class ShowComplimentCommand : LocContext, ICommand
{
    const float Tolerance = .0001f;

    public IEnumerator<Wait> Execute()
    {
        if (Loc.State != LocState.Play || Loc.Model.Completion.IsOver || MathF.Abs(Loc.Model.Goals.Progress - 1) < Tolerance) yield break;
        if (Loc.Model.Score.GetComplimentLevel() is > 0 and var level) LevelDialogs.Current.Praise(level, static () => { });
    }
}
