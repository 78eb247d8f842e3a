namespace Redactor;

/// <summary>Lists what has to be mended before the level can be played, and what seems odd in it.</summary>
public sealed class RestrictionsRedactorDialog : InfoRedactorDialog
{
    Action? confirmed;

    [Bind] readonly Label titleText = null!, okText = null!;
    [Bind] readonly SceneObject smile = null!, sad = null!;

    /// <param name="play">Where nothing has to be mended the maker can play at once.</param>
    public void Initialize(string problems, string hints, Action? play)
    {
        var isReady = problems == "";
        Initialize($"{problems}\n{hints}".Trim());
        (smile.IsOn, sad.IsOn) = (isReady, !isReady);
        if (!isReady) return;
        titleText.Text = "Worth a look";
        if (play == null) return;
        (confirmed, okText.Text) = (play, "Play");
    }

    protected override void OnConfirm() => confirmed?.Invoke();
}
