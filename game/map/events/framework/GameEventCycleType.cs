/// <summary>How often an event comes back.</summary>
public enum GameEventCycleType
{
    Once = 0,
    Weekly = 1,
    CycledWithPause = 2,
}
