/*
 * Describes the fields of a component class that are marked with BindAttribute. Binder gets them
 * from Of, looks for an element by Name and Type, and writes what it finds through Set. The
 * descriptions are kept per class and hold no component, so all owners of a class share them.
 */
using System.Collections;
using System.Collections.Concurrent;
using System.Reflection;

namespace Engine;

/// <summary>A field that is bound to elements of a layout.</summary>
sealed class Reference
{
    static readonly ConcurrentDictionary<Type, Reference[]> Known = new();

    readonly FieldInfo field;

    Reference(FieldInfo field)
    {
        this.field = field;
        var type = field.FieldType;
        Name = field.GetCustomAttribute<BindAttribute>()!.Name ?? field.Name;
        IsList = type.IsArray || typeof(IList).IsAssignableFrom(type);
        // For a list or an array this is the type of one member, which is what Binder looks for.
        Type = type.IsArray ? type.GetElementType()! : IsList ? type.GetGenericArguments()[0] : type;
        IsOptional = new NullabilityInfoContext().Create(field).WriteState == NullabilityState.Nullable;
    }

    public string Name { get; }
    public Type Type { get; }
    public bool IsList { get; }
    public bool IsOptional { get; }

    /// <summary>Those of a class and of the classes above it.</summary>
    public static Reference[] Of(Type type) => Known.GetOrAdd(type, static type =>
    {
        var found = new List<Reference>();
        // GetFields leaves out the private fields of base classes, so each class on the way up is
        // asked for its own.
        for (var at = type; at != null && at != typeof(Component); at = at.BaseType)
            foreach (var field in at.GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly))
                if (field.IsDefined(typeof(BindAttribute))) found.Add(new(field));
        return [.. found];
    });

    public void Set(Component owner, object value) => field.SetValue(owner, value);

    public void Set(Component owner, IReadOnlyList<object> values)
    {
        var array = Array.CreateInstance(Type, values.Count);
        for (var i = 0; i < values.Count; i++) array.SetValue(values[i], i);
        // The variable is declared as Array, so the list's constructor receives it as one
        // argument; declared as object[], its members would be spread over the parameters.
        field.SetValue(owner, field.FieldType.IsArray ? array : Activator.CreateInstance(field.FieldType, array));
    }
}
