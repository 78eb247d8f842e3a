namespace Engine;

/// <summary>The components that take part in one step hook, in the order in which they were enabled.</summary>
sealed class HookList(Hooks hook, Action<Component> call)
{
    readonly List<Component> members = [];

    public void Add(Component component)
    {
        if ((component.Listed & hook) != 0) return;
        component.Listed |= hook;
        members.Add(component);
    }

    /// <summary>Calls everyone who was listed when the walk began; who is switched off by then leaves the list.</summary>
    public void Run()
    {
        var (count, kept) = (members.Count, 0);
        for (var i = 0; i < count; i++)
        {
            var component = members[i];
            if (!component.IsEnabled)
            {
                component.Listed &= ~hook;
                continue;
            }
            if (kept < i) members[kept] = component;
            kept++;
            if ((component.State & ComponentState.Started) != 0) component.Call(call);
        }
        if (kept < count) members.RemoveRange(kept, count - kept);
    }
}
