/// <summary>
/// The game of the Lucky Box: the boxes show their prizes, are shuffled, and the player picks one. A shuffle costs a video; the first game is
/// free. What was won is handed out by the next dialog.
/// </summary>
public sealed partial class LuckyBoxDialog : BaseDialog
{
    const float PauseBeforeCollect = 1;

    [Bind] readonly Button buttonClose = null!, buttonCollect = null!, buttonShuffle = null!, buttonShuffleAds = null!;
    [Bind] readonly TextTranslator textDescription = null!;
    [Bind] readonly LuckyBoxTutorial animationTutorialText = null!;

    bool isTutorial;

    /// <summary>What the picked box holds, until it is handed on.</summary>
    LuckyBoxReward? reward;

    static AdsController Ads => App.Controllers.Ads;
    static LuckyBoxManager Manager => App.LuckyBoxManager;
    static LuckyBoxSounds Sounds => App.Media.Config.LuckyBoxSounds;

    protected override void OnCreated()
    {
        AddController(buttonClose, Close);
        AddController(buttonCollect, Collect);
        AddController(buttonShuffle, () => Run(Shuffle()));
        AddController(buttonShuffleAds, ShuffleAfterAdvert);
        animation.Object.IsOn = false;
    }

    protected override void OnShowBegin()
    {
        base.OnShowBegin();
        isTutorial = Manager.IsTutorialDue;
        FillBoxes();
        ShowOnly(isTutorial ? buttonShuffle : buttonShuffleAds);
        buttonClose.Object.IsOn = !isTutorial;
        Say(LocalizationFieldKey.lucky_box_hint_screen1, LocalizationFieldKey.lucky_box_tut_2, buttonShuffle);
        Play(Sounds.PreShuffleLoop, loop: true);
        GameEconomy.LogDialog(StatisticDialogType.LuckyBox, "show_scene");
        FadeMusic(AudioMixerController.VOL_OFF);
    }

    /// <summary>Runs however the dialog ends.</summary>
    protected override void OnHideEnd()
    {
        StopLoops();
        FadeMusic(AudioMixerController.VOL_MUSIC_ON);
        base.OnHideEnd();
    }

    /// <summary>A prize that was seen is the player's, collected or not.</summary>
    protected override void OnDestroyed()
    {
        if (reward != null) Manager.ClaimReward(reward, isTutorial);
    }

    void ShuffleAfterAdvert()
    {
        if (Ads.IsOffline) OkDialog.Tell(LocalizationFieldKey.TXT_NoInternet);
        else if (!Ads.IsRewardedAdAvailable()) OkDialog.Tell(LocalizationFieldKey.cant_watch);
        else
        {
            StopLoops();
            Ads.ShowRewardedAd(() => Run(Shuffle()), () => Refuse(LocalizationFieldKey.not_got_reward_desc),
                () => Refuse(LocalizationFieldKey.cant_watch), GoOnWaiting);
        }
    }

    void Refuse(LocalizationFieldKey why)
    {
        GoOnWaiting();
        OkDialog.Tell(why);
    }

    /// <summary>The answer may come when the dialog has gone.</summary>
    void GoOnWaiting()
    {
        if (Phase == ViewPhase.Shown) Play(Sounds.PreShuffleLoop, loop: true);
    }

    IEnumerator<Wait> Shuffle()
    {
        ShowOnly(null);
        buttonClose.Object.IsOn = false;
        Hush();
        StopLoops();
        Play(Sounds.ClickShuffle);
        GameEconomy.LogDialog(StatisticDialogType.LuckyBox, isTutorial ? "shuffle_free" : "shuffle_ads");
        yield return Wait.For(MixBoxes());
        Play(Sounds.PreOpenLoop, loop: true);
        Say(LocalizationFieldKey.lucky_box_hint_screen2, LocalizationFieldKey.lucky_box_tut_3);
        foreach (var container in containers) container.OnClick = picked => Run(Open(picked));
    }

    IEnumerator<Wait> Open(LuckyBoxContainer picked)
    {
        foreach (var container in containers) container.OnClick = null;
        StopLoops();
        Hush();
        yield return Wait.For(Touch(picked));
        reward = Manager.GetRandomReward(isTutorial);
        Play(Sounds.BoxOpen);
        yield return Wait.For(OpenBoxes(picked, reward));
        yield return Wait.RealSeconds(PauseBeforeCollect);
        ShowOnly(buttonCollect);
        Say(LocalizationFieldKey.lucky_box_hint_screen3, LocalizationFieldKey.lucky_box_tut_4, buttonCollect);
    }

    void Collect()
    {
        Play(Sounds.ClickCollect);
        buttonCollect.Object.IsOn = false;
        Close();
        var dialog = UIManager.OpenDialog<LuckyBoxRewardDialog, AnimateTransition>();
        dialog.isTutorial = isTutorial;
        dialog.Initialize(reward!);
        reward = null;
    }

    void ShowOnly(Button? shown)
    {
        foreach (var button in (Button[])[buttonCollect, buttonShuffle, buttonShuffleAds]) button.Object.IsOn = button == shown;
    }

    /// <summary>In the first game it is Quorra who speaks, and she points at what to press next.</summary>
    void Say(LocalizationFieldKey hint, LocalizationFieldKey lesson, Button? next = null)
    {
        textDescription.Object.IsOn = !isTutorial;
        textDescription.Show(hint);
        if (isTutorial) animationTutorialText.Say(lesson, next);
    }

    void Hush()
    {
        textDescription.Object.IsOn = false;
        if (isTutorial) animationTutorialText.Leave();
    }

    static void Play(string sound, bool loop = false) => App.Media.Sfx.PlaySound(sound, loop: loop);

    static void StopLoops()
    {
        App.Media.Sfx.StopSound(Sounds.PreShuffleLoop);
        App.Media.Sfx.StopSound(Sounds.PreOpenLoop);
    }

    /// <summary>The boxes make a music of their own.</summary>
    static void FadeMusic(float volume)
    {
        const string fade = "LuckyBox.Music";
        const float seconds = 2;
        if (!App.Models.Settings.HasMusic) return;
        var (tweens, mixer) = (Host.Current.Tweens, App.Media.AudioMixerController);
        tweens.Kill(fade);
        // The player may switch the music off meanwhile.
        tweens.Number(mixer.MusicVol, volume, seconds, now => mixer.MusicVol = App.Models.Settings.HasMusic ? now : AudioMixerController.VOL_OFF)
            .InRealTime().Named(fade);
    }
}
