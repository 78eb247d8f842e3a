namespace Loc.View.Elements;

/// <summary>The snail, which looks the worse the more it was hit.</summary>
public sealed class SideVulnerableAnimator : BaseAnimator;
