/// <summary>Stands in for videos: Quorra and Bizzle play a little scene, the next one each time.</summary>
public sealed class SceneAds : AdsService
{
    static readonly string[] scenes = ["snack", "nut", "box", "mushrooms", "star", "jar", "bomb", "sleepy"];

    readonly LocalSaveInt next = new("Scenes.Next", least: 0);

    public override bool IsSupported => true;
    public override bool NeedsNetwork => false;
    public override bool IsRewardedAdReady => true;

    public override void ShowRewardedAd(AdRequest request)
    {
        if (!request.Begin()) return;
        var question = UIManager.OpenDialog<ConfirmDialog, AnimateTransition>(DialogOrderLevel.OverAll);
        question.IsPositive = true;
        question.Initialize(LocalizationFieldKey.ui_scene_question);
        question.Explain(LocalizationFieldKey.ui_scene_text);
        question.SetButtons(LocalizationFieldKey.ui_watch_video, LocalizationFieldKey.ui_not_now);
        var isWanted = false;
        question.confirmAction = () => isWanted = true;
        // Also when the question ends without an answer, because the view behind it changes.
        question.OnHideEndEvent += _ =>
        {
            if (isWanted) Play(request);
            else request.End(AdOutcome.NotWanted);
        };
    }

    void Play(AdRequest request)
    {
        var number = next.Value % scenes.Length;
        next.Value = number + 1;
        SceneDialog.Play(scenes[number], isSeen => request.End(isSeen ? AdOutcome.Granted : AdOutcome.Declined));
    }
}
