/// <summary>The player's friends of a social network, which is not connected on a desktop.</summary>
public sealed class FbController
{
    public bool IsConnected => false;
}
