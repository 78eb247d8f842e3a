/*
 * Adds answer buttons to a notice and handles their clicks: the action runs first, then the notice
 * closes if the button's data asks for it.
 */
namespace Core.UI;

/// <summary>A plain notice that stays, whatever happens behind it, until it is answered.</summary>
public abstract class NativeDialog<T> : DataContextDialog<T>
{
    [Bind] readonly SceneObject buttonsContainer = null!;

    protected override void OnCreated() => IgnoreForceClose = true;

    protected NativeDialogButton AddButton(NativeDialogButtonData data)
    {
        // The template is found even when it is inactive, and each copy goes into the same
        // container.
        var button = CloneUtils.Clone<NativeDialogButton>(buttonsContainer.FindBelow<Template>(inactive: true), buttonsContainer)!;
        button.Initialize(data);
        button.OnClick += Answer;
        return button;
    }

    void Answer(NativeDialogButtonData data)
    {
        data.action?.Invoke();
        if (data.dialogAutoClose) Close();
    }
}
