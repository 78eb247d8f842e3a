/// <summary>Asks the player to get the newer version of the game. A forced update can't be put off.</summary>
public sealed class UpdateGameDialog : DataContextDialog<UpdateGameData>
{
    [Bind] readonly Button CloseButtton = null!, UpdateButtton = null!;

    protected override void OnCreated()
    {
        AddController(CloseButtton, Close);
        AddController(UpdateButtton, LinkHelper.OpenGameInMarket);
    }

    protected override void OnInitialize() => CloseButtton.Object.IsOn = !ContextData.forceUpdate;
}
