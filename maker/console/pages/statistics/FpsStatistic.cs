/*
 * Shows the rate measured by StatisticItem as a whole number and colours it by two limits.
 */
using System.Globalization;
using SkiaSharp;

/// <summary>How many pictures are drawn in a second.</summary>
public sealed class FpsStatistic : StatisticItem
{
    const int Poor = 20, Fair = 40;

    static readonly SKColor good = new(0, 230, 80);

    protected override void OnInterval()
    {
        statisticText.Text = SavedFps.ToString("F0", CultureInfo.InvariantCulture);
        // The colour goes by the unrounded rate: 19.9 reads "20" but has the error colour.
        statisticText.Colour = SavedFps < Poor ? DebugColors.ErrorColor : SavedFps < Fair ? DebugColors.WarningColor : good;
    }
}
