namespace Loc.View.Elements;

/// <summary>The wobbles of the hinted pieces, which begin and end together.</summary>
sealed class HintTweeners
{
    public bool ArePaused { get; set; }

    public List<Tween> Playing { get; } = [];

    public void Kill()
    {
        foreach (var tween in Playing) tween.KillAtStart();
        Playing.Clear();
    }
}
