namespace Core.UI;

/// <summary>A part of a view with controllers of its own, which listen while its object is active.</summary>
public abstract class BaseViewItem : Component
{
    readonly ViewProcessor processor = new();

    public void AddController(IViewController controller) => processor.AddItem(controller);

    public void AddController(Button button, Action action) => AddController(new AutoListener(button, action));

    protected override void OnEnabled() => processor.Subscribe();

    protected override void OnDisabled() => processor.Unsubscribe();

    protected override void OnUpdate() => processor.Update();
}
