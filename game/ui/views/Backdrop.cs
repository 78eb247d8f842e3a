namespace Core.UI;

/// <summary>
/// The dusk behind the top dialog. It outlasts a dialog for a moment, so that what lies below never flashes up before the next one.
/// </summary>
sealed class Backdrop : Component
{
    const float In = .2f, Out = .35f;

    BaseDialog? dialog;
    float aim;
    Box box = null!;

    /// <param name="dialog">The one to darken for; null when none is left.</param>
    public void StandBehind(BaseDialog? dialog)
    {
        if (dialog != null) this.dialog = dialog;
        var dim = dialog == null ? 0 : Shade.Of(dialog)!.Dim;
        if (dim == aim) return;
        aim = dim;
        Object.Host.Tweens.KillOf(box);
        box.FadeTo(dim, dim > 0 ? In : Out).Eased(dim > 0 ? Ease.OutQuad : Ease.InCubic).InRealTime();
    }

    protected override void OnCreated()
    {
        Shade.Spread(Object);
        box = Object.Add<Box>();
        (box.Colour, box.Alpha) = (Shade.Dusk, 0);
    }

    /// <summary>A dialog may change its place among the views.</summary>
    protected override void OnLateUpdate()
    {
        if (!dialog.Exists()) return;
        var canvas = Object.GetOrAdd<Canvas>();
        (canvas.Layer, canvas.Order) = (dialog.Canvas.Layer, dialog.Canvas.Order);
    }
}
