/// <summary>The kinds of packs; each has a picture of its own.</summary>
public enum StorePurchaseType
{
    None = -1,
    DiamondsPack1 = 20,
    DiamondsPack2 = 21,
    DiamondsPack3 = 22,
    DiamondsPack4 = 23,
    DiamondsPack5 = 24,
    DiamondsPack6 = 25,
    PotEventPack = 40,
}
