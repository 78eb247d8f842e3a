namespace Loc.View.Elements;

/// <summary>What the pools of a level are made from. A host learns it with its first level.</summary>
public sealed class BoardTemplates
{
    readonly Templates templates = Host.Current.Templates;
    readonly PathsConfig paths = new();

    public BoardTemplates()
    {
        Add<Simple>(ElementType.Simple);
    }

    void Add<T>(ElementType type) where T : Element, new() => templates.Add(paths.ElementPaths[type], static thing => thing.Add<T>());
}
