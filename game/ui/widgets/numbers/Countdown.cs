using System.Globalization;

namespace Core.UI;

/// <summary>Keeps the text on the same object at the time that is left: the days above, hours, minutes and seconds below.</summary>
public sealed class Countdown : Component
{
    /// <summary>UTC. What has no end has no text either.</summary>
    public DateTime Until
    {
        get;
        set
        {
            field = value;
            Show();
        }
    }

    /// <summary>Hours below ten have a zero before them.</summary>
    public bool PadsHours { get; set; } = true;

    public bool IsOver => Until <= TimeUtils.UtcNow;

    protected override void OnUpdate() => Show();

    void Show()
    {
        var left = IsOver ? TimeSpan.Zero : Until - TimeUtils.UtcNow;
        var days = left.Days > 0 ? $"{left.Days} {LocalizationFieldKey.icon_date.Translate()}\n" : "";
        var hours = left.Hours.ToString(PadsHours ? "00" : "0", CultureInfo.InvariantCulture);
        Object.Get<Label>()!.Text = Until == DateTime.MaxValue ? "" : $"{days}{hours}:{left.Minutes:00}:{left.Seconds:00}";
    }
}
