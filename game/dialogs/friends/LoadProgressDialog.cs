/// <summary>Two saved games of one player, who keeps one of them.</summary>
public sealed class LoadProgressDialog : DataContextDialog<PlayerData>
{
    [Bind] readonly ProgressView currentProgress = null!, loadedProgress = null!;

    static OrvaneMain Cloud => OrvaneMain.Instance;

    protected override void OnInitialize()
    {
        currentProgress.Init(Cloud.MaxDoneLevel, Cloud.DiamondCount);
        loadedProgress.Init(ContextData.MaxDoneLevel, Math.Max(0, ContextData.Diamonds) + Math.Max(0, ContextData.RealDiamonds));
        AddController(currentProgress.choiceButton, () => Ask(Cloud.ApplyLocalData));
        AddController(loadedProgress.choiceButton, () => Ask(Cloud.ApplyServerData));
    }

    /// <summary>Who says no chooses again.</summary>
    void Ask(Action<PlayerData> apply)
    {
        var question = UIManager.OpenDialog<ConfirmDialog, AnimateTransition>();
        question.IsPositive = true;
        question.confirmAction = () =>
        {
            apply(ContextData);
            Close();
        };
        question.Initialize(LocalizationFieldKey.confirm_restore);
    }
}
