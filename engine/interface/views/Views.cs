using System.Xml;

namespace Engine;

/// <summary>
/// Makes templates of layout files: "Any/Path/PauseDialog" is the file "views/PauseDialog" with the class of that name attached and its
/// references bound.
/// </summary>
public sealed class Views
{
    const float UsualDim = .62f;

    readonly Content content = Host.One<Content>();
    readonly Func<string, Type?> classes;
    readonly ViewBuilder builder;
    readonly ViewReader reader;

    /// <param name="classes">The class of a view by its name.</param>
    /// <param name="translate">Gives a label the text of a key, and keeps it right when the language changes.</param>
    public Views(Func<string, Type?> classes, Action<Label, string> translate)
    {
        this.classes = classes;
        builder = new(translate);
        reader = new(name => content.Exists("views/" + name) ? content.Text("views/" + name) : null);
    }

    /// <summary>The template of a path, or null when there is no such file. It can be given to <see cref="Templates.AddSource"/>.</summary>
    public Action<SceneObject>? Find(string path)
    {
        var name = path[(path.LastIndexOf('/') + 1)..];
        try
        {
            if (reader.Read(name) is not { } view) return null;
            var type = classes(name);
            return thing => Build(thing, name, view, type);
        }
        catch (Exception exception) when (exception is FormatException or XmlException)
        {
            Report(name, exception);
            return null;
        }
    }

    static void Report(string name, Exception exception) => Log.Error($"views/{name}: {exception.Message}");

    void Build(SceneObject thing, string name, ViewElement view, Type? type)
    {
        if (view.Kind == "view")
        {
            thing.Lay().Fill();
            thing.Add<Canvas>();
            var isDialog = view["band"] is not ("screen" or "overlay");
            thing.Add(
                new ViewLook { Appears = view["in"] ?? "fade", Goes = view["out"] ?? "fade", Dim = view.Number("dim", isDialog ? UsualDim : 0) });
        }
        else Placing.Apply(view, thing.Lay(), isArranged: false);
        try
        {
            builder.BuildInto(thing, view);
        }
        catch (FormatException exception)
        {
            Report(name, exception);
        }
        if (type != null) Binder.Attach(type, thing);
    }
}
