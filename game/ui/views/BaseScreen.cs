namespace Core.UI;

/// <summary>A view that fills everything; there is one at a time.</summary>
public abstract class BaseScreen : BaseView;
