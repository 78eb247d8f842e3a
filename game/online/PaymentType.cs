/// <summary>What was paid for, as the economy log numbers it.</summary>
public enum PaymentType
{
    Continue = 1,
    MittenBooster = 2,
    Diamonds = 3,
    CrossBooster = 5,
    PrelevelArrowFly = 6,
    PrelevelBombFly = 7,
    PrelevelColor = 8,
    Lives = 9,
    Progress = 10,
}
