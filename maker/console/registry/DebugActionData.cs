/// <summary>An action that always does the same.</summary>
public sealed class DebugActionData : DebugActionDataBase
{
    public Action? Action { get; set; }
    public string DataTitle { get; set; } = "";

    public override string Title => DataTitle;

    public override void Execute() => Action?.Invoke();
}
