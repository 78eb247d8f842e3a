/*
 * Covers the change of screens in one of two ways, chosen by loaderIdleType. OnStart plays the way
 * in, or jumps to its end, and hands over to Idle, which either starts the idle clip and raises
 * OnAnimatedIn at once or shows a picture and raises it from a timer. AnimateHide later plays the
 * way out and ends with OnAnimatedOut. Settings and listeners must be in place before OnStart,
 * because with SkipInAnimation Idle runs inside it.
 */
using System.Globalization;

namespace Core.UI;

/// <summary>The garden door that closes over the old screen and opens on the new one, or a picture of the story with a bar that fills.</summary>
public sealed class LoaderScreenContent : Component
{
    const string clipIn = nameof(clipIn), clipIdle = nameof(clipIdle), clipOut = nameof(clipOut);
    const float FadeSeconds = .25f;

    [Bind] readonly ClipPlayer animation = null!;
    [Bind] readonly Group canvasGroupStatic = null!;
    [Bind] readonly SceneObject[] staticImages = null!;
    [Bind("fill")] readonly Sprite progressLoading = null!;
    [Bind] readonly Label progressText = null!;

    /// <summary>Everything is covered: the old screen may go.</summary>
    public event Action? OnAnimatedIn;

    /// <summary>
    /// Raised when the idle clip ends, so not when a picture is shown instead.
    /// </summary>
    [Spare] public event Action? OnAnimatedIdle;
    public event Action? OnAnimatedOut;

    /// <summary>Raised with the seconds that the loader should stay after the new screen has shown.</summary>
    public event Action<float>? OnHideDelayChanged;

    /// <summary>Begins with the door closed.</summary>
    public bool SkipInAnimation { get; set; }

    public LoaderIdleType loaderIdleType { get; set; } = LoaderIdleType.None;

    /// <summary>Which still picture to show; below 0 any.</summary>
    public int loaderIdleNum { get; set; } = -1;

    public float loadingDuration { get; set; } = 2;

    public void SetStaticAnimation(int staticIndex) => (loaderIdleType, loaderIdleNum) = (LoaderIdleType.Static, staticIndex);

    public void AnimateHide()
    {
        MediaController.Current.Sfx.PlaySound(MediaController.Current.Config.UISounds.DoorOpen);
        animation.Play(clipOut, () => OnAnimatedOut.SafeInvoke());
    }

    protected override void OnCreated()
    {
        LoaderMotions.AddTo(animation);
        canvasGroupStatic.Object.IsOn = false;
        animation.Sample(clipIn, 0);
    }

    protected override void OnStart()
    {
        if (SkipInAnimation)
        {
            // The last pose stands for a way in that was played, without its sound or its wait.
            animation.Sample(clipIn, animation.Length(clipIn));
            Idle();
            return;
        }
        MediaController.Current.Sfx.PlaySound(MediaController.Current.Config.UISounds.DoorClose);
        animation.Play(clipIn, Idle);
    }

    void Idle()
    {
        if (loaderIdleType == LoaderIdleType.Static)
        {
            ShowPicture();
            return;
        }
        animation.Play(clipIdle, () => OnAnimatedIdle.SafeInvoke());
        OnAnimatedIn.SafeInvoke();
    }

    void ShowPicture()
    {
        var random = Object.Host.Random;
        // A number past the end takes the last picture: of 3 pictures, 7 gives index 2, while -1
        // draws 0, 1 or 2.
        var chosen = loaderIdleNum >= 0 ? Math.Min(loaderIdleNum, staticImages.Length - 1) : random.Next(staticImages.Length);
        for (var i = 0; i < staticImages.Length; i++) staticImages[i].IsOn = i == chosen;
        canvasGroupStatic.Object.IsOn = true;
        canvasGroupStatic.Alpha = 0;
        ShowProgress(0);

        // The screen counts as covered after the fade and a random quarter to three quarters of
        // the duration. With 2 seconds that is .75 to 1.75, which leaves a hide delay of 1.25 down
        // to .25.
        var covered = FadeSeconds + loadingDuration * (.25f + random.NextSingle() / 2);
        OnHideDelayChanged.SafeInvoke(loadingDuration - covered);
        var tweens = Object.Host.Tweens;
        canvasGroupStatic.FadeTo(1, FadeSeconds).InRealTime();
        // The bar starts after the fade and so is full at 2.25 seconds for a duration of 2, later
        // than OnAnimatedIn.
        tweens.Number(0, 1, loadingDuration, ShowProgress, this).After(FadeSeconds).InRealTime();
        tweens.Call(covered, RaiseAnimatedIn).InRealTime();
    }

    void RaiseAnimatedIn() => OnAnimatedIn.SafeInvoke();

    void ShowProgress(float value)
    {
        progressLoading.Amount = value;
        progressText.Text = string.Format(CultureInfo.InvariantCulture, "{0:F0} %", value * 100);
    }
}
