/// <summary>A new diamond balance to show, and why it changed.</summary>
public readonly record struct UpdateDiamondsData(int Value, string ForWhat);
