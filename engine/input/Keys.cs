namespace Engine;

/// <summary>The names of keys that have no letter of their own.</summary>
public static class Keys
{
    public const string Escape = "Escape", Enter = "Return", Backspace = "Backspace", Delete = "Delete";
    public const string Left = "Left", Right = "Right", Home = "Home", End = "End";
}
