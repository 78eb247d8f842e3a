namespace Core.UI;

/// <summary>Quorra and Bizzle are in one place at a time.</summary>
static class Doubles
{
    const float FadeSeconds = .2f;

    public static bool IsActing(this AnimationPlayer player, string friend) =>
        player.Animation?.Name.StartsWith($"acting/{friend}/", StringComparison.Ordinal) == true;

    /// <summary>Whoever appears in the top dialog is away from the covered ones meanwhile.</summary>
    public static void Part(List<BaseDialog> dialogs, BaseDialog top)
    {
        foreach (var friend in (string[])["quorra", "bizzle"])
        {
            var isAbove = top.Object.AllBelow<AnimationPlayer>().Exists(player => player.IsActing(friend));
            foreach (var dialog in dialogs)
                foreach (var player in dialog.Object.AllBelow<AnimationPlayer>(inactive: true).FindAll(player => player.IsActing(friend)))
                    player.Object.GetOrAdd<Group>().FadeTo(isAbove && dialog != top ? 0 : 1, FadeSeconds).InRealTime();
        }
    }
}
