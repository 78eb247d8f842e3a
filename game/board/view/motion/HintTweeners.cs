namespace Loc.View.Elements;

/// <summary>The pieces that wobble for a hint, which begin and end together.</summary>
sealed class HintTweeners
{
    public bool ArePaused { get; private set; }

    public List<ETweener> Playing { get; } = [];

    /// <summary>Stops every hint, and lets no new one begin.</summary>
    public void PauseHintTweeners()
    {
        KillHintTweeners();
        ArePaused = true;
    }

    public void RestartHintTweeners() => ArePaused = false;

    void KillHintTweeners()
    {
        foreach (var piece in Playing) piece.StopHint();
        Playing.Clear();
    }
}
