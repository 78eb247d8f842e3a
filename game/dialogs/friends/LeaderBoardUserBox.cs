using SkiaSharp;

/// <summary>One player in the friends' strip; the player's own box is green.</summary>
public sealed class LeaderBoardUserBox : DataContextItem<LeaderBoardData>
{
    static readonly SKColor green = new(19, 186, 0), darkGreen = new(5, 51, 0);

    [Bind] readonly Label PlayerName = null!, PlayerScore = null!, PlayerNumber = null!;
    [Bind] readonly Sprite CounterBackClr = null!, IconBackClr = null!, defAvatarImage = null!;

    protected override void OnInitialize()
    {
        PlayerName.Text = ContextData.PlayerName;
        PlayerScore.Text = TextUtils.FormatWithSpacing(ContextData.Score);
        PlayerNumber.Text = $"{ContextData.Number}";
        // Who has no picture keeps the face that could be anyone's.
        if ((ContextData.IsYou ? OrvaneMain.Instance.Fb.UserAvatar : ContextData.Friend!.Bitmap) is { } picture) defAvatarImage.Picture = picture;
        if (!ContextData.IsYou) return;
        PlayerNumber.Colour = darkGreen;
        CounterBackClr.Colour = IconBackClr.Colour = green;
    }
}
