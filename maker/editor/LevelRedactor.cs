namespace Redactor;

/// <summary>The level editor: what it knows, and those who change it.</summary>
public sealed class LevelRedactor
{
    public RedactorModels Models { get; } = new();
    public RedactorControllers Controllers { get; } = new();
}
