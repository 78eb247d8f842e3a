public sealed class UserScorePanel : DataContextItem<UserScoreData>
{
    [Bind] readonly Label positionText = null!, nameText = null!, scoreText = null!;
    [Bind] readonly UrlImageLoader photoImage = null!;

    protected override void OnInitialize()
    {
        (positionText.Text, nameText.Text, scoreText.Text) = ($"{ContextData.Position}", ContextData.Name, $"{ContextData.Score}");
        photoImage.Initialize(ContextData.Photo);
    }
}
