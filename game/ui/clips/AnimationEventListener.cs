namespace Core.UI;

/// <summary>Passes the marked moments of its object's clips on to those who wait for them by name.</summary>
public sealed class AnimationEventListener : Component
{
    readonly Dictionary<string, List<Action>> subscribers = [];

    public void Subscribe(string eventName, Action callback)
    {
        if (!subscribers.TryGetValue(eventName, out var list)) subscribers[eventName] = list = [];
        list.Add(callback);
    }

    public void Unsubscribe(string eventName, Action callback)
    {
        if (subscribers.TryGetValue(eventName, out var list)) list.Remove(callback);
    }

    /// <summary>What the callbacks change here counts from the next event on.</summary>
    public void OnEvent(string eventName)
    {
        if (!subscribers.TryGetValue(eventName, out var list)) return;
        foreach (var callback in list.ToList()) callback.SafeInvoke();
    }

    protected override void OnCreated() => Object.GetOrAdd<ClipPlayer>().Marked += OnEvent;

    protected override void OnDestroyed() => subscribers.Clear();
}
