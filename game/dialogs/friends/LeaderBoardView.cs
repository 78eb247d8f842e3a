/// <summary>How the player and the friends did in a level, at the lower edge of a dialog, above an advertising banner.</summary>
public sealed class LeaderBoardView : Component
{
    [Bind] readonly ClipPlayer leaderBoardObect = null!;
    [Bind] readonly LeaderBoardAlone StateAlone = null!;
    [Bind] readonly LeaderBoardWithFriends StateWithFriends = null!;

    static LeaderBoardManager Board => App.Models.LeaderBoardManager;

    /// <summary>Shows the results in this level, and those that come while the dialog is open.</summary>
    public void Initialize(int levelNumber)
    {
        Board.Init(levelNumber);
        if (!App.Controllers.FbController.FacebookConnectEnabled || Board.State == LeaderBoardState.Off) return;
        leaderBoardObect.Object.IsOn = true;
        leaderBoardObect.Play(ViewMotions.In("rise"));
        Board.OnUpdate += UpdateLeaderBoardData;
        Board.OnChangeState += ChangeStateLeaderBoard;
        ChangeStateLeaderBoard();
    }

    protected override void OnCreated() => Object.Add<BannerRoom>();

    protected override void OnDisabled()
    {
        Board.OnUpdate -= UpdateLeaderBoardData;
        Board.OnChangeState -= ChangeStateLeaderBoard;
    }

    void ChangeStateLeaderBoard()
    {
        (StateAlone.Object.IsOn, StateWithFriends.Object.IsOn) = (Board.State == LeaderBoardState.Alone, Board.State == LeaderBoardState.WithFriends);
        UpdateLeaderBoardData();
    }

    void UpdateLeaderBoardData()
    {
        var rows = Board.LeaderData;
        if (StateWithFriends.Object.IsOn) StateWithFriends.Show(rows);
        else StateAlone.SetYouScore(rows[0].Score);
    }
}
