namespace Core.UI;

/// <summary>A view goes through these in order. Only an overlay begins again after it was hidden.</summary>
public enum ViewPhase
{
    Created,
    Showing,
    Shown,
    Hiding,
    Gone,
}
