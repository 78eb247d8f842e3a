namespace Loc.View.Elements;

/// <summary>The pieces that wobble for a hint, which begin and end together.</summary>
sealed class HintTweeners
{
    public bool ArePaused { get; set; }

    public List<ETweener> Playing { get; } = [];

    public void Kill()
    {
        foreach (var piece in Playing) piece.StopHint();
        Playing.Clear();
    }
}
