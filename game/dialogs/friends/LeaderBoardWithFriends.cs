/// <summary>A strip of boxes, one for each player, the best first. The last one invites more friends.</summary>
public sealed class LeaderBoardWithFriends : Component
{
    [Bind] readonly ItemsGenerator container = null!;
    [Bind] readonly ScrollView scroller = null!;
    [Bind] readonly Button addFriends = null!;

    /// <summary>Of equal results the one that comes first in the rows stays ahead. The player's own box is in view.</summary>
    public void Show(IReadOnlyList<LeaderBoardData> rows)
    {
        container.Clear();
        var boxes = container.Generate<LeaderBoardUserBox, LeaderBoardData>(
            [.. rows.OrderByDescending(static row => row.Score).Select(static (row, index) => row with { Number = index + 1 })]);
        scroller.ScrollToCenter(boxes.Find(static box => box.ContextData.IsYou)!.Object);
    }

    protected override void OnCreated() => addFriends.Clicked += static () => OrvaneMain.Instance.FbHelper.InviteFacebookFriends("leaderboard");

    protected override void OnEnabled() => Widen();

    protected override void OnUpdate() => Widen();

    /// <summary>The strip goes from edge to edge of the window, which may be wider than the view.</summary>
    void Widen() => scroller.Object.Lay().SizeDelta = new(Object.Host.Screen.Whole.X - Object.Host.Screen.Size.X, 0);
}
