/// <summary>A plain strip in the place of an advertising banner.</summary>
public sealed class AdsEditorView : BasePermanentView
{
    [Bind] readonly Area banner = null!;

    protected override void OnUpdate()
    {
        base.OnUpdate();
        banner.SetHeight(this.BannerAdHeight());
    }
}
