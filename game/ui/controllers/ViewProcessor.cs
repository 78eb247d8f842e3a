namespace Core.UI;

/// <summary>The controllers of one view or of a part of it, led as one.</summary>
public sealed class ViewProcessor : IViewController
{
    readonly List<IViewController> items = [];
    bool isSubscribed;

    /// <summary>One that comes late begins to listen at once.</summary>
    public void AddItem(IViewController controller)
    {
        items.Add(controller);
        if (isSubscribed) controller.Subscribe();
    }

    /// <summary>Twice in a row is the same as once, so that nobody listens twice.</summary>
    public void Subscribe()
    {
        if (isSubscribed) return;
        isSubscribed = true;
        for (var i = 0; i < items.Count; i++) items[i].Subscribe();
    }

    public void Unsubscribe()
    {
        if (!isSubscribed) return;
        isSubscribed = false;
        for (var i = 0; i < items.Count; i++) items[i].Unsubscribe();
    }

    public void Update()
    {
        for (var i = 0; i < items.Count; i++) items[i].Update();
    }
}
