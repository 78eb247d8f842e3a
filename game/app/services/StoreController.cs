/// <summary>Sells things for money. There is no shop on this platform yet, so nothing is on offer.</summary>
public sealed class StoreController
{
    public bool IsAvailable => false;
}
