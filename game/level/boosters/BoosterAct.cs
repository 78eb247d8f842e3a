/// <summary>The moments of the character that comes with a booster.</summary>
public enum BoosterAct
{
    In = 0,
    Idle = 1,
    Use = 2,
    Out = 3,
}
