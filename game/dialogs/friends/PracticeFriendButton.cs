public sealed class PracticeFriendButton : DataContextItem<PracticePerson>
{
    [Bind] readonly Sprite face = null!;
    [Bind] readonly Label nameText = null!;

    protected override void OnInitialize()
    {
        face.Name = ContextData.Face;
        nameText.Text = ContextData.Name;
    }
}
