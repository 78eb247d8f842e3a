namespace Engine;

/// <summary>
/// The field holds the element of the view's layout that has the field's name. It may be an object or one of its components; a list or an
/// array holds the elements "name.0", "name.1" and so on. A component that the layout knows nothing of is attached.
/// A field that may be null may stay so.
/// </summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class BindAttribute(string? name = null) : Attribute
{
    /// <summary>The element's name where it is not the field's.</summary>
    public string? Name => name;
}
