/// <summary>A fact with its name.</summary>
public sealed class InfoItem : TableItem
{
    [Bind] readonly Label titleText = null!, infoText = null!;

    public void UpdateData(InfoData data) => (titleText.Text, infoText.Text) = (data.Title, data.Info);
}
