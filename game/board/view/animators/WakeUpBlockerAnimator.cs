namespace Loc.View.Elements;

/// <summary>The sleeper, which sleeps the lighter the more it was hit.</summary>
public sealed class WakeUpBlockerAnimator : BaseAnimator;
