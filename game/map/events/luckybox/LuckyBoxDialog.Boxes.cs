/// <content>What happens to the nine boxes.</content>
public sealed partial class LuckyBoxDialog
{
    const float HideInterval = .08f, JumpHeight = 300, JumpSeconds = .75f, PauseBeforeClouds = .36f, ReturnInterval = .05f, ReturnSeconds = .5f;
    const float TouchScale = 1.3f, TouchSeconds = .2f, OthersAfter = .6f;

    /// <summary>The boxes go one after another, and come back in a spiral.</summary>
    static readonly int[] closingOrder = [0, 2, 3, 1, 5, 6, 8, 7, 4], returnOrder = [0, 1, 2, 5, 8, 7, 6, 3, 4];

    [Bind] readonly List<LuckyBoxContainer> containers = null!;
    [Bind] readonly ClipPlayer animation = null!;
    [Bind] readonly SceneObject rectCenter = null!;

    void FillBoxes()
    {
        var prizes = Manager.GetAvailableRewards();
        RandomUtils.RandomizeList(prizes);
        LuckyBoxReward.Best(prizes).IsJackpot = true;
        // They float out of step.
        var starts = Enumerable.Range(0, containers.Count).ToList();
        RandomUtils.RandomizeList(starts);
        foreach (var (i, container) in containers.Index())
        {
            container.Init(prizes[i % prizes.Count]);
            container.PlayIdlePreGame((float)starts[i] / containers.Count);
        }
    }

    /// <summary>The boxes close, jump into a heap, are mixed behind clouds and return to the shelves.</summary>
    IEnumerator<Wait> MixBoxes()
    {
        Play(Sounds.HideBoxes);
        foreach (var (k, place) in closingOrder.Index()) Run(JumpAway(containers[place], k * HideInterval));
        yield return Wait.RealSeconds(LuckyBoxMotions.CloseSeconds + PauseBeforeClouds);
        animation.Object.IsOn = true;
        yield return Wait.For(PlayClouds(LuckyBoxMotions.CloudsIn));
        Play(Sounds.Shuffling);
        for (var lap = 0; lap < 2; lap++) yield return Wait.For(PlayClouds(LuckyBoxMotions.Clouds));
        foreach (var (k, place) in returnOrder.Index()) Run(JumpBack(containers[place], k * ReturnInterval));
        yield return Wait.For(PlayClouds(LuckyBoxMotions.CloudsOut));
        animation.Object.IsOn = false;
    }

    IEnumerator<Wait> PlayClouds(string clip)
    {
        animation.Play(clip);
        while (animation.IsPlaying) yield return Wait.Step;
    }

    IEnumerator<Wait> JumpAway(LuckyBoxContainer container, float delay)
    {
        yield return Wait.RealSeconds(delay);
        container.PlayCloseAnimation(() =>
        {
            var heap = rectCenter.ToWorld(new(0, rectCenter.Lay().Size.Y / 2));
            container.Object.JumpBy(heap - container.Object.WorldPosition, JumpHeight, JumpSeconds).InRealTime();
        });
    }

    static IEnumerator<Wait> JumpBack(LuckyBoxContainer container, float delay)
    {
        yield return Wait.RealSeconds(delay);
        container.Object.MoveTo(container.StartPosition, ReturnSeconds).InRealTime().Then(() => container.PlayPreOpen());
    }

    /// <summary>The picked box comes to the front and swells for a moment.</summary>
    static IEnumerator<Wait> Touch(LuckyBoxContainer picked)
    {
        var box = picked.Object;
        box.SiblingIndex = box.Parent!.Children.Count;
        new Sequence(box).Append(box.ScaleTo(TouchScale, TouchSeconds)).Append(box.ScaleTo(1, TouchSeconds)).InRealTime();
        yield return Wait.RealSeconds(2 * TouchSeconds);
    }

    /// <summary>The picked box has the prize that was drawn, and the moment is its own; then the others show what else there was.</summary>
    IEnumerator<Wait> OpenBoxes(LuckyBoxContainer picked, LuckyBoxReward reward)
    {
        var others = Manager.GetAvailableRewards();
        LuckyBoxReward.Best(others.Prepend(reward)).IsJackpot = true;
        others.RemoveAll(reward.IsLike);
        if (others.Count == 0) others.Add(reward);
        RandomUtils.RandomizeList(others);
        picked.PlayOpen(true, reward);
        yield return Wait.RealSeconds(OthersAfter);
        foreach (var (i, container) in containers.Where(container => container != picked).Index())
            container.PlayOpen(false, others[i % others.Count]);
    }
}
