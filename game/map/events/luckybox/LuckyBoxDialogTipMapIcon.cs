/// <summary>Shows a new player the Lucky Box: the map is dark but for its icon, which alone can be tapped.</summary>
public sealed class LuckyBoxDialogTipMapIcon : DataContextDialog<LuckyBoxMapIcon>
{
    /// <summary>How far below the icon the words stand, as a share of their own height.</summary>
    const float Below = 1.1f;

    [Bind] readonly SceneObject contentRect = null!;

    Canvas? lifted;

    public override void Close()
    {
        if (ContextData.IsAlive) ContextData.ToggleArrowAnimation(false);
        base.Close();
    }

    protected override void OnInitialize()
    {
        ContextData.OnButtonClicked += OnIconClicked;
        lifted = ContextData.Object.Add<Canvas>();
        (lifted.Layer, lifted.Order) = (Canvas.Layer, Canvas.Order + 1);
        StayBelowIcon();
    }

    protected override void OnShowEnd()
    {
        base.OnShowEnd();
        ContextData.ToggleArrowAnimation(true);
    }

    /// <summary>The server may close the game meanwhile, and then the icon leads nowhere.</summary>
    protected override void OnUpdate()
    {
        base.OnUpdate();
        StayBelowIcon();
        if (!IsClosing && !App.LuckyBoxManager.IsTutorialDue) Close();
    }

    protected override void OnHideEnd()
    {
        Lower();
        base.OnHideEnd();
    }

    /// <summary>The icon has another place when the window changes its shape.</summary>
    void StayBelowIcon()
    {
        if (!ContextData.IsAlive) return;
        contentRect.WorldPosition = ContextData.Object.WorldPosition;
        var area = contentRect.Lay();
        area.AnchoredPosition = new(0, area.AnchoredPosition.Y - Below * area.Size.Y);
    }

    void OnIconClicked()
    {
        Lower();
        Close();
    }

    void Lower()
    {
        ContextData.OnButtonClicked -= OnIconClicked;
        lifted?.Destroy();
        lifted = null;
    }
}
