/// <summary>Shows one of the console's pages, and a button for each.</summary>
public sealed class TabsChanger : Component
{
    [Bind] readonly ConsoleTab consoleTab = null!;
    [Bind] readonly ActionsTab actionsTab = null!;
    [Bind] readonly DeviceInfoTab deviceInfoTab = null!;
    [Bind] readonly StatisticTab statisticTab = null!;
    [Bind] readonly RemindersTab remindersTab = null!;
    [Bind] readonly WidgetsTab widgetsTab = null!;
    [Bind] readonly InfoButton[] tabButtons = null!;

    int currentTab;

    BaseDebugTab[] Tabs => field ??= [consoleTab, actionsTab, deviceInfoTab, statisticTab, remindersTab, widgetsTab];

    public void SelectTab(int number)
    {
        currentTab = Math.Clamp(number, 0, Tabs.Length - 1);
        DebugSettings.LastOpenTab = currentTab;
        Show(Tabs[currentTab]);
    }

    public void NextTab() => SelectTab((currentTab + 1) % Tabs.Length);

    /// <summary>Shows this page for once: the next one is still the one after the page that was chosen.</summary>
    public void OpenTab<T>() where T : BaseDebugTab => Show(Tabs.OfType<T>().First());

    protected override void OnCreated()
    {
        for (var i = 0; i < tabButtons.Length; i++)
        {
            var number = i;
            tabButtons[i].Button.Clicked += () => SelectTab(number);
        }
    }

    void Show(BaseDebugTab chosen)
    {
        for (var i = 0; i < Tabs.Length; i++) tabButtons[i].IsActive = Tabs[i].Object.IsOn = Tabs[i] == chosen;
    }
}
