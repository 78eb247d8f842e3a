/// <summary>What the buttons of all makers' tools have in common.</summary>
public static class MakerButtons
{
    /// <summary>Who can't use a button now sees that.</summary>
    public static void ShowButtonActive(this Button button, bool active)
    {
        button.IsInteractable = active;
        button.Object.GetOrAdd<Group>().Alpha = active ? 1 : .5f;
    }
}
