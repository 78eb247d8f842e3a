/*
 * Shows one captured line in a row, with its count and, after a click, its stack trace and time.
 * UpdateData ties the row to an entry, and the entry's ChangeCountEvent redraws the row until it
 * gets another entry or is destroyed.
 */
using System.Globalization;

/// <summary>A line of the log. A click on it shows where it came from.</summary>
public sealed class LogItem : TableItem
{
    [Bind] readonly Label messageText = null!, traceText = null!, countText = null!;

    public LogData Data { get; private set; } = null!;

    public void UpdateData(LogData entry, bool showCount)
    {
        // Must come before Data is replaced, or the row would stay subscribed to the old entry and
        // be redrawn by its changes.
        Forget();
        Data = entry;
        UpdateView();
        countText.Object.IsOn = showCount;
        entry.ChangeCountEvent += UpdateView;
    }

    protected override void OnCreated() => Object.GetOrAdd<Button>().Clicked += ChangeAdditionalContent;

    /// <summary>
    /// The trace is closed on hiding, so a row that is shown again begins with its message alone.
    /// </summary>
    protected override void OnDisabled() => traceText.Object.IsOn = false;

    protected override void OnDestroyed() => Forget();

    void Forget()
    {
        // Data is null until the first UpdateData, and a row can be destroyed before that.
        if (Data != null) Data.ChangeCountEvent -= UpdateView;
    }

    void UpdateView()
    {
        // The lettering has no tabs.
        var message = Data.Message.Replace("\t", "  ");
        messageText.Text = Data.IsError ? $"[{Data.Type}] {message}" : message;
        messageText.Colour = DebugColors.GetColor(Data.Type);
        countText.Text = TextUtils.Format(Data.Count);
    }

    void ChangeAdditionalContent()
    {
        traceText.Object.IsOn = !traceText.Object.IsOn;
        traceText.Text = $"{Data.StackTrace}[{Data.Time.ToString("G", CultureInfo.CurrentCulture)}]";
    }
}
