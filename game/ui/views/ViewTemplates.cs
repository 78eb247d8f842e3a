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

    /// <summary>Layouts may be made for classes of this assembly as well, and move as its static classes with an AddTo for clips say.</summary>
    public void AddClasses(Assembly assembly)
    {
        foreach (var type in assembly.GetTypes())
            if (type is { IsAbstract: true, IsSealed: true }) type.GetMethod("AddTo", [typeof(Clips)])?.CreateDelegate<Action<Clips>>()(Host.Current.Clips);
            else if (type is { IsAbstract: false, IsGenericType: false } && type.IsSubclassOf(typeof(Component))) classes[type.Name] = type;
    }

    static void Translate(Label label, string key) => label.Object.Add<TextTranslator>().LanguageFieldKey = key;

    static void Complete(SceneObject view, Action<SceneObject> build)
    {
        build(view);
        foreach (var picture in view.AllBelow<Sprite>(inactive: true))
            if (picture is { Name: Rays, Object.Name: "picture" }) picture.Object.Add<ConstantRotation>().speed = RaysSpeed;
        if (view.Get<ViewLook>() is not { } look) return;
        if (look.Dim > 0) Shade.AddTo(view, look.Dim);
        view.Add(new AnimationCallback { animationInName = ViewMotions.In(look.Appears), animationOutName = ViewMotions.Out(look.Goes) });
    }
}
