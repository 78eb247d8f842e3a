/// <summary>Leads to the story, which begins as the door opens.</summary>
public sealed class PrehistoryLoaderScreen : DataContextLoaderScreen<PrehistoryScreen, object?>
{
    protected override void OnScreenLoaded(PrehistoryScreen screen) => HideDelay = 0;
}
