/// <summary>What the player sees who isn't connected with his friends: his own result.</summary>
public sealed class LeaderBoardAlone : Component
{
    [Bind] readonly Label YouScore = null!;

    public void SetYouScore(int score) => YouScore.Text = TextUtils.FormatWithSpacing(score);
}
