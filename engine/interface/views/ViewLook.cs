namespace Engine;

/// <summary>The names of the clips with which a view appears and goes.</summary>
public sealed class ViewLook(string appears, string goes) : Component
{
    public string Appears => appears;
    public string Goes => goes;
}
