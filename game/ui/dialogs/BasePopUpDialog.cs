namespace Core.UI;

/// <summary>A dialog with a title, a text and perhaps a picture.</summary>
public abstract class BasePopUpDialog : BaseDialog
{
    [Bind] protected TextTranslator TitleText = null!, InfoText = null!;
    [Bind] protected Sprite Image = null!;
    [Bind] protected Button CloseButton = null!;

    public void Initialize(LocalizationFieldKey title, LocalizationFieldKey info, Picture? image)
    {
        TitleText.Show(title);
        InfoText.Show(info);
        SetImage(image);
    }

    public void SetImage(Picture? sprite)
    {
        Image.Picture = sprite;
        Image.Object.IsOn = sprite != null;
    }
}
