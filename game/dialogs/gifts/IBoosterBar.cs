/// <summary>A screen on which the boosters can be seen all the time.</summary>
public interface IBoosterBar
{
    IBoosterCounter? FindCounter(BoosterType type);
}
