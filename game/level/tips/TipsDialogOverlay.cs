/// <summary>The ground of a tip that asks for nothing on the board: a tap there goes on.</summary>
public sealed class TipsDialogOverlay : DialogOverlay
{
    protected override void OnPointerClick() => (dialog as TipsDialog)?.OnCloseByTap();
}
