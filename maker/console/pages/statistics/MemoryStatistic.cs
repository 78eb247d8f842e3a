using System.Diagnostics;
using System.Globalization;

/// <summary>What the game's objects take of the memory kept for them, and what the whole program takes now and took at most, in mebibytes.</summary>
public sealed class MemoryStatistic : StatisticItem
{
    const double Mebi = 1 << 20;

    protected override void OnInterval()
    {
        using var program = Process.GetCurrentProcess();
        var used = GC.GetTotalMemory(false);
        // Counted at the last collection only: since then more may have been needed.
        var kept = Math.Max(used, GC.GetGCMemoryInfo().TotalCommittedBytes);
        statisticText.Text = string.Create(CultureInfo.InvariantCulture, $"""
            Managed memory: [{used / Mebi:F2}/{kept / Mebi:F2}]
            Program memory: [{program.WorkingSet64 / Mebi:F2}/{program.PeakWorkingSet64 / Mebi:F2}]
            """);
    }
}
