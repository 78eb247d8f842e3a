using SkiaSharp;

/// <summary>Quorra jumps up over the board and praises a move. The context says how much, from 1 to 3. It runs on while the game is paused.</summary>
public sealed class MoveComplimentAnnounceDialog : DataContextDialog<int>
{
    const float jumpDuration = 1, fadeDuration = .5f, complimentDelay = .4f;

    static readonly SKColor darkColor = new(0, 0, 0, 38);

    [Bind] readonly AnimationPlayer characterAnimation = null!;
    [Bind] readonly List<ClipPlayer> textAnimations = null!;
    [Bind] readonly Box darkImage = null!;
    [Bind] readonly SceneObject character = null!, dust = null!, characterTopPosition = null!;

    static LocationSounds Sounds => App.Media.Config.LocationSounds;

    protected override void OnCreated()
    {
        SoundsType = DialogSounds.None;
        foreach (var text in textAnimations) text.Object.IsOn = false;
    }

    protected override void OnShowEnd()
    {
        base.OnShowEnd();
        Object.Add(new ClickAnywhere(this));
        Run(Praise());
    }

    IEnumerator<Wait> Praise()
    {
        var startPos = character.WorldPosition;
        characterAnimation.Play();
        dust.Add(StarDust.MakeTrail()).Play();
        character.MoveWorldTo(characterTopPosition.WorldPosition, jumpDuration).Eased(Ease.OutCubic).InRealTime();
        darkImage.ColourTo(darkColor, fadeDuration).InRealTime();
        yield return Wait.RealSeconds(complimentDelay);
        ShowText();
        yield return Wait.RealSeconds(jumpDuration - complimentDelay);

        character.MoveWorldTo(startPos, jumpDuration).Eased(Ease.InCubic).InRealTime();
        darkImage.ColourTo(darkColor.WithAlpha(0), fadeDuration).After(jumpDuration - fadeDuration).InRealTime();
        yield return Wait.RealSeconds(jumpDuration);
        Close();
    }

    void ShowText()
    {
        if (ContextData < 1 || ContextData > textAnimations.Count) return;
        var text = textAnimations[ContextData - 1];
        text.Object.IsOn = true;
        text.Play(LevelMotions.Praise);
        App.Media.Sfx.PlaySound(ContextData switch { 1 => Sounds.ComplementGreat, 2 => Sounds.ComplementAwesome, _ => Sounds.ComplementYummy });
    }
}
