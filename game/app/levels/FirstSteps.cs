/// <summary>Notes how far a new player has come: the first move that he makes at all, and the first one in the first level.</summary>
static class FirstSteps
{
    const int StepBeforeFirstMove = 3;

    public static void Watch(EventBus bus, int level)
    {
        var saved = App.SaveData;
        if (!saved.AnyMatchByPlayer.Value)
            Once(bus, () =>
            {
                saved.AnyMatchByPlayer.Value = true;
                Tell("tutorial_begin");
            });
        if (level == 1 && saved.LogFirstLaunchStep.Value == StepBeforeFirstMove)
            Once(bus, () =>
            {
                saved.LogFirstLaunchStep.Value++;
                Tell("TutSt3");
            });
    }

    static void Tell(string key) => App.Controllers.StatisticController.LogEvent(key);

    static void Once(EventBus bus, Action action)
    {
        bus.OnSuccessSwipe += Note;

        void Note(Element first, Element second)
        {
            bus.OnSuccessSwipe -= Note;
            action();
        }
    }
}
