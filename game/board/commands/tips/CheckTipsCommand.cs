namespace Loc.Commands.Tips;

/// <summary>Lets the level be paused again once no lesson is due. The callback learns whether one was shown.</summary>
public sealed class CheckTipsCommand(Action<bool>? onTipFinished) : LocContext, ICommand
{
    public IEnumerator<Wait> Execute()
    {
        Loc.LocScreen?.IsPauseAvaliable = true;
        onTipFinished?.Invoke(false);
        yield break;
    }
}
