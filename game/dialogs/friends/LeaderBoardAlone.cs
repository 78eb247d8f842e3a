/// <summary>What a player without friends sees there: the own result.</summary>
public sealed class LeaderBoardAlone : Component
{
    [Bind] readonly Label YouScore = null!;

    public void SetYouScore(int score) => YouScore.Text = TextUtils.FormatWithSpacing(score);
}
