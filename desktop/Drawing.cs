namespace Desktop;

/// <summary>What the pictures are drawn with.</summary>
enum Drawing
{
    /// <summary>The graphics card, where the machine has a real one.</summary>
    Best,
    Gpu,
    Cpu,
}
