namespace Loc;

/// <summary>The tutorial step that is shown over the board.</summary>
public interface ITipsDialog
{
    void Close();
}
