/// <summary>Shows how many super bombs the level has ready, and nothing while there are none.</summary>
public sealed class SuperModeView : BaseViewItem
{
    [Bind] readonly SceneObject image = null!;
    [Bind] readonly Label text = null!;

    public void OnDataUpdate(int i)
    {
        text.Text = $"{i}";
        image.IsOn = text.Object.IsOn = i != 0;
    }

    protected override void OnCreated() => OnDataUpdate(0);
}
