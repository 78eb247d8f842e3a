using Redactor;

/// <summary>What only the game's makers get. The game itself knows nothing of it.</summary>
public static class MakerTools
{
    /// <summary>Adds the tools to the game that has just been started, if its settings say that it is a build for the makers.</summary>
    public static void Start(bool opensEditor = false)
    {
        if (!AppConfig.CHEATS_ENABLED && !AppConfig.DEV_BUILD) return;
        Host.One<ViewTemplates>().AddClasses(typeof(MakerTools).Assembly);
        var tools = new SceneObject(nameof(MakerTools));
        tools.Add<DebugConfig>();
        tools.Add<ScreenShotHelper>();
        if (opensEditor) tools.Add<MainRedactor>();
        Host.Current.Closing += static () => App.Redactor.Controllers.Levels.MayClose();
    }
}
