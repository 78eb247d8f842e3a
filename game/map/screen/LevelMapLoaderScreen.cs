/// <summary>Leads to the map of levels.</summary>
public sealed class LevelMapLoaderScreen : DataContextLoaderScreen<LevelMapScreen, LevelMapScreenData?>
{
    const float MapDelay = .5f;

    protected override void OnScreenLoaded(LevelMapScreen screen)
    {
        HideDelay = MapDelay;
        screen.Initialize(ContextData);
    }
}
