/// <summary>Takes in the boosters that the player has been given, over everything: the view that they lay in may be gone by then.</summary>
public sealed class BoostersPanelView : BasePermanentView
{
    [Bind] readonly BoosterPanel boosterPanel = null!;

    /// <summary>Lets what is the player's already fly home, from where it is seen now.</summary>
    public void Welcome(IReadOnlyList<Present> presents) => Run(boosterPanel.Welcome(presents, static () => { }));

    protected override void OnViewCreated()
    {
        boosterPanel.Fill<LuckyBoxBoosterItem>();
        Object.GetOrAdd<Group>().CatchesTouches = false;
        UIManager.ShowPermanentView<InstantTransition>(this, 0);
    }
}
