namespace Tests.Shell;

public class PlayerTests
{
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Every_spend_gets_one_answer_with_and_without_a_player_on_the_server(bool hasPlayer)
    {
        using var run = new GameRun();
        if (hasPlayer) run.AcceptPrivacyPolicy();
        var coins = App.Models.User.Coins;
        var answers = new List<UseDiamondsCallbackResult>();
        coins.UseDiamonds(1000, answers.Add);
        Assert.Empty(answers);
        run.Settle();
        coins.UseDiamonds(501, answers.Add);
        Assert.Equal([UseDiamondsCallbackResult.Success, UseDiamondsCallbackResult.NotEnought], answers);

        coins.AddDiamonds(10);
        coins.UseDiamonds(1, answers.Add);
        Assert.Equal(UseDiamondsCallbackResult.Error, answers[^1]);
        run.Settle();
        coins.UseDiamonds(510, answers.Add);
        run.Settle();
        Assert.Equal((4, UseDiamondsCallbackResult.Success, 0, 0), (answers.Count, answers[^1], coins.TotalCount, coins.ViewValue));
    }

    [Fact]
    public void Diamonds_are_given_also_when_a_counter_fails_that_shows_them()
    {
        using var run = new GameRun();
        var coins = App.Models.User.Coins;
        coins.UpdateEvent += static _ => throw new InvalidOperationException();
        coins.AddDiamonds(10);
        run.Settle();
        Assert.Equal(1, run.Test.Log.RemoveAll(static entry => entry.Kind == LogKind.Exception));
        Assert.Equal(1510, coins.TotalCount);
    }

    [Fact]
    public void Bought_diamonds_go_last()
    {
        using var run = new GameRun();
        App.Models.User.Coins.AddRealDiamonds(100);
        run.Settle();
        App.Models.User.Coins.UseDiamonds(1550, null);
        Assert.Equal(new DiamondBalance(0, 50), OrvaneMain.Instance.DiamondsManager.Balance);
    }

    [Fact]
    public void Lives_come_back_every_ten_minutes()
    {
        using var run = new GameRun();
        var now = new DateTime(2024, 1, 1, 0, 0, 0, DateTimeKind.Utc);
        run.Test.Host.Clock.UtcNow = () => now;
        var lives = new LivesData();
        Assert.Equal((5, LivesState.Full), (lives.Lives, lives.State));
        lives.UseLive();
        Assert.Equal((4, 600), (lives.Lives, lives.RestoreTime));
        for (var i = 0; i < 9; i++) lives.UseLive();
        Assert.Equal(LivesState.Empty, lives.State);
        now = now.AddMinutes(25);
        Assert.Equal(2, lives.Lives);
    }

    [Theory]
    [InlineData("", "")]
    [InlineData("[1:2][0:500]", "HummerBooster 2, Diamonds 500")]
    [InlineData("x[2:1]y[3:1:2][7:1][3:-4][a:b]", "BombBooster 1")]
    public void Gifts_that_make_no_sense_are_left_out(string gift, string items)
    {
        using var run = new GameRun();
        Assert.Equal(items, string.Join(", ", ItemHelper.GetItemsFromGift(gift).Select(item => $"{item.ItemType} {item.Count.Value}")));
    }
}
