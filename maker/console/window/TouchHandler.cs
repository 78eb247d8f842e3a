/// <summary>Listens to the console's keys, whether its window is open or not.</summary>
public sealed class TouchHandler : Component
{
    protected override void OnUpdate()
    {
        CheckHotKey();
        CheckKeyAction();
    }

    void CheckHotKey()
    {
        if (!Object.Host.Input.WentDown(DebugTools.HotKey)) return;
        if (DebugTools.DebugUI.IsShown) DebugTools.DebugUI.Hide();
        else DebugTools.DebugUI.Show();
    }

    /// <summary>The letters of a text that is being written are no orders.</summary>
    void CheckKeyAction()
    {
        if (Object.Host.Pointer.Typing != null) return;
        foreach (var action in DebugTools.Model.KeyActionsList)
            if (Object.Host.Input.WentDown(action.Key)) Object.Host.Try(action.Execute);
    }
}
