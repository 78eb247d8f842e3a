namespace Core.UI;

/// <summary>Keeps its area above the advertising banner, for those who see one: a stretched area gets smaller, any other moves up.</summary>
public sealed class BannerRoom : Component
{
    float height;

    protected override void OnEnabled() => Fit();

    protected override void OnUpdate() => Fit();

    void Fit()
    {
        var now = Object.FindAbove<BaseView>()!.BannerFloor();
        if (now == height) return;
        var (area, rise) = (Object.Lay(), new Vector2(0, now - height));
        height = now;
        if (area.AnchorMin.Y == area.AnchorMax.Y) area.AnchoredPosition += rise;
        else area.OffsetMin += rise;
    }
}
