namespace Gameplay.GoldenPot;

public sealed partial class GoldenPotGameEvent
{
    /// <summary>How full the pot is. The values are stored.</summary>
    public enum PotState
    {
        DEFAULT = 0,
        NOT_ENOUGH = 1,

        /// <summary>It can be bought, and still takes more.</summary>
        MIN_VALUE_COLLECTED = 2,
        FULL = 3,
    }

    /// <summary>What a won level has done to the pot.</summary>
    /// <param name="AddedAmount">0 or less when the pot took nothing.</param>
    public readonly record struct PotChange(int AddedAmount, int NowAmount, PotState StateBefore, PotState StateNow)
    {
        public int BeforeChangeAmount => StateBefore == PotState.FULL ? NowAmount : NowAmount - AddedAmount;
    }
}
