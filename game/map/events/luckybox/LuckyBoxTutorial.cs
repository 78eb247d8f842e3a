/// <summary>Quorra leads the player through the first game, with a few words and an arrow.</summary>
public sealed class LuckyBoxTutorial : Component
{
    [Bind] readonly TextTranslator textTips = null!;
    [Bind] readonly ClipPlayer arrowTipsAnimation = null!;

    ClipPlayer clips = null!;

    /// <param name="next">What to press when the words have been said.</param>
    public void Say(LocalizationFieldKey text, Button? next)
    {
        Object.IsOn = true;
        textTips.Show(text);
        arrowTipsAnimation.Object.IsOn = false;
        if (next != null) next.IsInteractable = false;
        clips.Play(LuckyBoxMotions.TutorIn, () =>
        {
            if (next == null) return;
            next.IsInteractable = true;
            arrowTipsAnimation.Object.IsOn = true;
            arrowTipsAnimation.Play(LuckyBoxMotions.Arrow);
        });
    }

    public void Leave()
    {
        arrowTipsAnimation.Object.IsOn = false;
        clips.Play(LuckyBoxMotions.TutorOut);
    }

    protected override void OnCreated() => clips = Object.GetOrAdd<ClipPlayer>();
}
