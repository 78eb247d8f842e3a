using System.Collections.Concurrent;
using System.Reflection;

namespace Engine;

/// <summary>The step hooks that a component takes part in.</summary>
[Flags]
enum Hooks : byte
{
    None = 0,
    FixedStep = 1,
    Update = 2,
    LateUpdate = 4,
}

static class HookTable
{
    static readonly ConcurrentDictionary<Type, Hooks> Known = new();

    /// <summary>The hooks that a class overrides, so that idle components cost nothing in a step.</summary>
    public static Hooks Of(Type type) => Known.GetOrAdd(type, static type =>
        Overrides(type, nameof(Component.OnFixedStep), Hooks.FixedStep)
        | Overrides(type, nameof(Component.OnUpdate), Hooks.Update)
        | Overrides(type, nameof(Component.OnLateUpdate), Hooks.LateUpdate));

    static Hooks Overrides(Type type, string method, Hooks hook) =>
        type.GetMethod(method, BindingFlags.Instance | BindingFlags.NonPublic | BindingFlags.Public)!.DeclaringType == typeof(Component)
            ? Hooks.None
            : hook;
}
