using System.Globalization;

/// <summary>How many images are in memory.</summary>
public sealed class TexturesStatistic : StatisticItem
{
    protected override void OnInterval() => statisticText.Text = Host.One<Content>().ImageCount.ToString(CultureInfo.InvariantCulture);
}
