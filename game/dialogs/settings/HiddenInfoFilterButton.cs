/// <summary>Chooses one log.</summary>
public sealed class HiddenInfoFilterButton : Component
{
    [Bind] readonly Label label = null!;

    public event Action<HiddenInfoSource>? OnSourceSelected;

    public void Initialize(HiddenInfoSource infoSource)
    {
        label.Text = infoSource.ToString();
        Object.Get<Button>()!.Clicked += () => OnSourceSelected.SafeInvoke(infoSource);
    }
}
