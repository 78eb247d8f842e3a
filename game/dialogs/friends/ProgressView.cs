using System.Globalization;

/// <summary>One of the saved games that the player can choose from.</summary>
public sealed class ProgressView : Component
{
    [Bind] readonly Label level = null!, diamonds = null!;

    [Bind] public readonly Button choiceButton = null!;

    public void Init(int maxDoneLevel, int diamondCount) =>
        (level.Text, diamonds.Text) =
            (string.Create(CultureInfo.InvariantCulture, $": {maxDoneLevel}"), string.Create(CultureInfo.InvariantCulture, $": {diamondCount}"));
}
