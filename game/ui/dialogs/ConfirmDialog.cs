namespace Core.UI;

/// <summary>Asks yes or no. Its opener says what each answer does; the action runs when the dialog has gone.</summary>
public sealed class ConfirmDialog : PoorPopUpDialog
{
    [Bind] readonly SceneObject alertIcon = null!;
    [Bind] Button confirmButton = null!, cancelButton = null!;
    [Bind] readonly TextTranslator explanation = null!;
    [Bind] TextTranslator confirmButtonLabel = null!, cancelButtonLabel = null!;

    bool isPositive;

    public Action? confirmAction { get; set; }
    public Action? cancelAction { get; set; }

    /// <summary>
    /// A question that should be answered with yes: no alert, and yes stands on the inviting button. To be set before the dialog has come.
    /// </summary>
    public bool IsPositive
    {
        get => isPositive;
        set
        {
            if (isPositive == value) return;
            isPositive = value;
            alertIcon.IsOn = !value;
            (confirmButton, cancelButton) = (cancelButton, confirmButton);
            (confirmButtonLabel, cancelButtonLabel) = (cancelButtonLabel, confirmButtonLabel);
            SetButtons(LocalizationFieldKey.BTN_Yes, LocalizationFieldKey.BTN_No);
        }
    }

    public override CoinsPanelViewData? CoinsPanel => CoinsPanelViewData.Below;

    /// <summary>Answers in other words than yes and no.</summary>
    public void SetButtons(LocalizationFieldKey confirm, LocalizationFieldKey cancel)
    {
        confirmButtonLabel.Show(confirm);
        cancelButtonLabel.Show(cancel);
    }

    /// <summary>Adds a few smaller words below the question.</summary>
    public void Explain(LocalizationFieldKey words)
    {
        explanation.Object.IsOn = true;
        explanation.Show(words);
        var (question, below) = (InfoText.Object.Lay(), explanation.Object.Lay());
        question.OffsetMin = question.OffsetMin with { Y = below.OffsetMin.Y + below.Size.Y };
    }

    protected override void OnShowEnd()
    {
        base.OnShowEnd();
        AddController(confirmButton, () => CloseAnd(confirmAction));
        AddController(cancelButton, Cancel);
    }

    protected override void OnBackButton() => Cancel();

    /// <summary>Neither yes nor no.</summary>
    protected override void OnClickedBeside() => Close();

    void Cancel() => CloseAnd(cancelAction);
}
