namespace Loc.View.Elements;

/// <summary>The basket under a column.</summary>
public sealed class DropDownColumnBasketAnimator : BaseAnimator;
