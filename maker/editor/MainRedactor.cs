namespace Redactor;

/// <summary>Opens the editor in place of the game's first screen.</summary>
public sealed class MainRedactor : Component
{
    /// <summary>A program that opens the editor is a build for developers. To be called before the game starts.</summary>
    public static void Prepare()
    {
        var settings = Host.One<Content>().Xml("settings.xml") ?? new("settings");
        if (settings.Element("build") is not { } build) settings.Add(build = new("build"));
        build.SetAttributeValue("cheats", "true");
        build.SetAttributeValue("developer", "true");
        Host.Current.Provide(new BuildConfig(settings));
    }

    protected override void OnCreated()
    {
        // The curtain that is about to open on the first screen would otherwise still do so.
        if (UIManager.loadingScreen is { } curtain)
        {
            curtain.Object.IsOn = false;
            curtain.Object.Destroy();
        }
        UIManager.ChangeScreen<MainRedactorScreen>();
    }
}
