/// <summary>Leads to the home screen. Its context opens a dialog there.</summary>
public sealed class HomeLoaderScreen : DataContextLoaderScreen<HomeScreen, Func<BaseDialog>?>
{
    protected override void OnCreated()
    {
        // At the start there is nothing yet that the door could close over.
        SkipInAnimation = UIManager.ScreenManager.CurrentScreen == null;
        base.OnCreated();
    }

    protected override void OnScreenLoaded(HomeScreen screen) => screen.ShowDialog(ContextData);
}
