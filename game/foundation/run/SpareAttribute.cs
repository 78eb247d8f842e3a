namespace Core;

/// <summary>Marks what works and is ready for use, although nothing in the game uses it yet. Whoever begins to takes the mark away.</summary>
[AttributeUsage(AttributeTargets.All, Inherited = false)]
public sealed class SpareAttribute : Attribute;
