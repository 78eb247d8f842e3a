using System.Diagnostics;
using System.Globalization;

/// <summary>What the game's objects take of the memory kept for them, and what the whole program takes now and took at most, in mebibytes.</summary>
public sealed class MemoryStatistic : StatisticItem
{
    const double Mebi = 1 << 20;

    protected override void OnInterval()
    {
        using var program = Process.GetCurrentProcess();
        statisticText.Text = string.Create(CultureInfo.InvariantCulture, $"""
            Managed memory: [{GC.GetTotalMemory(false) / Mebi:F2}/{GC.GetGCMemoryInfo().TotalCommittedBytes / Mebi:F2}]
            Program memory: [{program.WorkingSet64 / Mebi:F2}/{program.PeakWorkingSet64 / Mebi:F2}]
            """);
    }
}
