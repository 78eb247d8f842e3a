namespace Gameplay.GoldenPot;

/// <summary>Explains the pot, and leads back to it.</summary>
public sealed class GoldenPotHelperDialog : DataContextDialog<GoldenPotEventDialog.Data>
{
    [Bind] readonly Button closeButton = null!;
    [Bind] readonly TextTranslator descriptionTranslation = null!;
    [Bind("tapToContinueAnimator")] readonly SceneObject hint = null!;

    protected override void OnCreated()
    {
        SoundsType = DialogSounds.None;
        hint.IsOn = false;
        AddController(closeButton, Close);
    }

    protected override void OnInitialize() => descriptionTranslation.ApplyTranslations(ContextData.Middle, ContextData.Max);

    protected override void OnShowEnd()
    {
        base.OnShowEnd();
        hint.IsOn = true;
        Binder.Attach<TapToContinueText>(hint.Children[0]).Show();
    }

    protected override void OnHideBegin()
    {
        closeButton.Object.IsOn = false;
        if (App.GoldenPotManager.GameEvent is not { } pot) UIManager.OpenDialog<GoldenPotEventDialog, AnimateTransition>().Initialize(ContextData);
        // It may have been filled meanwhile, or sold.
        else if (pot.IsActive) pot.ShowPotDialog();
    }

    protected override void OnBackButton() => Close();
}
