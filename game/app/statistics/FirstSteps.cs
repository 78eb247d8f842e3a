/// <summary>Notes how far a new player has come: the first match at all, and the first move in the first level.</summary>
static class FirstSteps
{
    const int StepBeforeFirstMove = 3;

    public static void Watch(EventBus bus, int level)
    {
        var saved = App.SaveData;
        if (!saved.AnyMatchByPlayer.Value)
            Once(bus, IsMatch, () =>
            {
                saved.AnyMatchByPlayer.Value = true;
                Tell("tutorial_begin");
            });
        if (level == 1 && saved.LogFirstLaunchStep.Value == StepBeforeFirstMove)
            Once(bus, static (_, _) => true, () =>
            {
                saved.LogFirstLaunchStep.Value++;
                Tell("TutSt3");
            });
    }

    static void Tell(string key) => App.Controllers.StatisticController.LogEvent(key);

    /// <summary>Bombs that go off together leave nothing, or react with what is there.</summary>
    static bool IsMatch(Element? first, Element? second) =>
        first != null && second != null && !ReactionsConfig.HasGyperReartion(first, second) && !ReactionsConfig.HasSimpleReaction(first, second);

    static void Once(EventBus bus, Func<Element?, Element?, bool> counts, Action action)
    {
        bus.OnSuccessSwipe += Note;

        void Note(Element first, Element second)
        {
            if (!counts(first, second)) return;
            bus.OnSuccessSwipe -= Note;
            action();
        }
    }
}
