/// <summary>
/// Tells how many lives there are and when the next one comes. Both texts may change with time, so they are read anew every second.
/// </summary>
public sealed class LivesPanel : BaseViewItem
{
    [Bind] readonly TextTranslator livesText = null!, timerText = null!;

    protected override void OnEnabled()
    {
        base.OnEnabled();
        Run(Refresh());
    }

    IEnumerator<Wait> Refresh()
    {
        while (true)
        {
            livesText.ApplyTranslations();
            timerText.ApplyTranslations();
            yield return Wait.Seconds(1);
        }
    }
}
