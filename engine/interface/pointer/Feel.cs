namespace Engine;

/// <summary>What a control can be made to feel.</summary>
public enum Feel
{
    /// <summary>The pointer has come over it.</summary>
    Hover,

    /// <summary>It gives way to a press.</summary>
    Press,

    /// <summary>It was clicked, and is about to do its work.</summary>
    Use,
}
