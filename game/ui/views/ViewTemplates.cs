using System.Reflection;

namespace Core.UI;

/// <summary>Lets every view, and every part of one that is loaded by its name, be made of the layout file with that name.</summary>
public sealed class ViewTemplates
{
    /// <summary>The light behind gifts turns, unless a view has named it and moves it itself.</summary>
    const string Rays = "views/rays";
    const float RaysSpeed = -9;

    /// <summary>Where the classes of views lie. To look through all classes for them would load every one, and hold up the start.</summary>
    static readonly string[] spaces = ["", "Core.UI.", "Gameplay.Competition.", "Gameplay.GoldenPot.", "Redactor."];

    readonly List<Assembly> assemblies = [typeof(ViewTemplates).Assembly];

    public ViewTemplates()
    {
        ViewMotions.AddTo(Host.Current.Clips);
        var views = new Views(Class, Translate);
        Host.Current.Templates.AddSource(path => views.Find(path) is { } build ? view => Complete(view, build) : null);
    }

    /// <summary>Layouts may be made for classes of this assembly as well.</summary>
    public void AddClasses(Assembly assembly) => assemblies.Add(assembly);

    Type? Class(string name)
    {
        foreach (var assembly in assemblies)
            foreach (var space in spaces)
                if (assembly.GetType(space + name) is { } type && type.IsSubclassOf(typeof(Component))) return type;
        return null;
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
