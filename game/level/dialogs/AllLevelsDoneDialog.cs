/// <summary>Congratulates the player who has won the last level.</summary>
public sealed class AllLevelsDoneDialog : BaseDialog
{
    [Bind] readonly Button okButton = null!;

    public override CoinsPanelViewData? CoinsPanel => CoinsPanelViewData.Below;

    protected override void OnCreated()
    {
        SoundsType = DialogSounds.LevelCompleted;
        AddController(okButton, Close);
    }

    protected override void OnBackButton() => Close();
}
