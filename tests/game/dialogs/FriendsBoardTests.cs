using Tests.Online;
using Tests.Shell;

namespace Tests.Dialogs;

public sealed class FriendsBoardTests : IDisposable
{
    const int Level = 9, Own = 1200;

    readonly TestServer server = new(isReal: false);
    readonly GameRun run;

    public FriendsBoardTests()
    {
        run = server.Play();
        server.Settle(run);
        App.Models.LeaderBoardManager.LeaderBoardEnabled = true;
        App.Models.MapProgressManager.MaxDoneLevel = Level;
        App.SaveData.SetScoreCount(Level, Own);
    }

    public void Dispose()
    {
        run.Dispose();
        server.Dispose();
    }

    static CloudFriends Friends => OrvaneMain.Instance.Friends;

    [Fact]
    public void The_best_is_first_and_a_better_result_that_comes_later_counts()
    {
        LogIn();
        Answer(1500, Own, 300);
        var dialog = Open();
        Assert.Equal(["1 Fox 1500", "2 You 1200", "3 Owl 1200", "4 Frog 300"], Seen(dialog));

        Answer(1400, 1300);
        Friends.GetCloudScoresByLevelNumWithinFriends(Level, ["any"]);
        server.Settle(run);
        Assert.Equal(["1 Fox 1500", "2 Owl 1300", "3 You 1200", "4 Frog 300"], Seen(dialog));
    }

    [Fact]
    public void The_players_own_box_is_in_view_among_many()
    {
        LogIn();
        Answer(9000, 8000, 7000, 6000, 5000, 4000, 3000, 2000, 1000);
        var own = Boxes(Open()).Single(static box => box.ContextData.IsYou);
        Assert.InRange(own.Object.WorldPosition.X, -run.Test.Host.Screen.Size.X / 2 + 115, run.Test.Host.Screen.Size.X / 2 - 115);
    }

    [Fact]
    public void Who_logs_in_while_the_board_is_open_sees_his_friends_there()
    {
        Answer(1500);
        var dialog = Open();
        Assert.Empty(Boxes(dialog));
        Assert.Contains(dialog.Object.AllBelow<LeaderBoardAlone>().Single().Object.AllBelow<Label>(),
            static label => label.Text == TextUtils.FormatWithSpacing(Own));
        LogIn();
        Assert.Equal(["1 Fox 1500", "2 You 1200"], Seen(dialog));
        Assert.Empty(dialog.Object.AllBelow<LeaderBoardAlone>());
    }

    [Fact]
    public void However_many_dialogs_there_were_each_reply_is_heard_once()
    {
        LogIn();
        for (var i = 0; i < 3; i++) UIManager.ForceCloseDialog(Open());
        var heard = 0;
        App.Models.LeaderBoardManager.OnUpdate += () => heard++;
        Friends.GetCloudScoresByLevelNumWithinFriends(Level, ["any"]);
        server.Settle(run);
        Assert.Equal(1, heard);
    }

    static List<LeaderBoardUserBox> Boxes(PreLevelDialog dialog) => dialog.Object.AllBelow<LeaderBoardUserBox>();

    static IEnumerable<string> Seen(PreLevelDialog dialog) =>
        Boxes(dialog).Select(static box => box.ContextData).Select(static row => $"{row.Number} {row.PlayerName} {row.Score}");

    PreLevelDialog Open()
    {
        var dialog = UIManager.OpenDialog<PreLevelDialog, AnimateTransition>();
        dialog.Initialize(App.Models.Map.GetLocations()[Level - 1]);
        run.Test.Until(() => dialog.buttonsEnabled);
        server.Settle(run);
        return dialog;
    }

    /// <summary>The player is the first of the practice friends.</summary>
    void LogIn()
    {
        OrvaneMain.Instance.Fb.LoginToFacebook(StatisticLogLocations.SETTINGS, static _ => { });
        run.Test.Press("Item [0]");
        run.Test.Until(static () => Friends.FriendsData.Count > 0);
        server.Settle(run);
    }

    /// <summary>What the server says of the level from now on: the results of the first friends.</summary>
    void Answer(params int[] scores) =>
        server.Way.Lie = path => !path.EndsWith("getFriendsScores", StringComparison.Ordinal) ? null : Json.Write(new Dictionary<string, object?>
    {
        ["result"] = scores.Select(static (score, index) => new Dictionary<string, object?>
        {
            ["objectId"] =
                $"{index}", ["playerId"] = ParseDB.Pointer("Player", Friends.FriendsData[index].playerId), ["levelNum"] = Level, ["scores"] = score,
        }),
    });
}
