/// <summary>A fact about the device.</summary>
public sealed record InfoData(string Title, string Info);
