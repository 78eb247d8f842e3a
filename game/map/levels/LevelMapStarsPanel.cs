/// <summary>Counts the stars that the player has, of all that there are.</summary>
public sealed class LevelMapStarsPanel : Component
{
    [Bind] readonly Label text = null!;

    protected override void OnEnabled()
    {
        var progress = App.Models.MapProgressManager;
        text.Text = $"{progress.TotalStarsCount}/{progress.MaxStarsCount}";
    }
}
