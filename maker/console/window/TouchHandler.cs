/// <summary>Listens to the console's keys, whether its window is open or not.</summary>
public sealed class TouchHandler : Component
{
    /// <summary>The letters of a text that is being written are no orders.</summary>
    protected override void OnUpdate()
    {
        if (Object.Host.Pointer.Typing != null) return;
        CheckHotKey();
        CheckKeyAction();
    }

    void CheckHotKey()
    {
        if (!Object.Host.Input.WentDown(DebugTools.HotKey)) return;
        if (DebugTools.DebugUI.IsShown) DebugTools.DebugUI.Hide();
        else DebugTools.DebugUI.Show();
    }

    void CheckKeyAction()
    {
        foreach (var action in DebugTools.Model.KeyActionsList)
            if (Object.Host.Input.WentDown(action.Key)) Object.Host.Try(action.Execute);
    }
}
