using System.Reflection;

namespace Core.UI;

/// <summary>Lets every view, and every part of one that is loaded by its name, be made of the layout file with that name.</summary>
public sealed class ViewTemplates
{
    /// <summary>The light behind gifts turns, unless a view has named it and moves it itself.</summary>
    const string Rays = "views/rays";
    const float RaysSpeed = -9;

    readonly Dictionary<string, Type> classes = [];

    public ViewTemplates()
    {
        AddClasses(typeof(ViewTemplates).Assembly);
        var views = new Views(classes.GetValueOrDefault, Translate);
        Host.Current.Templates.AddSource(path => views.Find(path) is { } build ? view => Complete(view, build) : null);
    }

    /// <summary>Looks for the game's own classes ahead, on another thread.</summary>
    public static void Prepare() => Task.Run(static () => ViewClasses.Of(typeof(ViewTemplates).Assembly));

    /// <summary>Layouts may be made for classes of this assembly as well, and move as its static classes with an AddTo for clips say.</summary>
    public void AddClasses(Assembly assembly)
    {
        var found = ViewClasses.Of(assembly);
        foreach (var (name, type) in found.Components) classes[name] = type;
        foreach (var addMotions in found.Motions) addMotions(Host.Current.Clips);
    }

    static void Translate(Label label, string key) => label.Object.Add<TextTranslator>().LanguageFieldKey = key;

    static void Complete(SceneObject view, Action<SceneObject> build)
    {
        build(view);
        foreach (var picture in view.AllBelow<Sprite>(inactive: true))
            if (picture is { Name: Rays, Object.Name: "picture" }) picture.Object.Add<ConstantRotation>().speed = RaysSpeed;
        EvenLetters.AddTo(view);
        if (view.Get<ViewLook>() is not { } look) return;
        if (look.Dim > 0) Shade.AddTo(view, look.Dim);
        view.Add(new AnimationCallback { animationInName = ViewMotions.In(look.Appears), animationOutName = ViewMotions.Out(look.Goes) });
    }
}
