namespace Gameplay.GoldenPot;

/// <summary>The pot in its dialog, as full as it is.</summary>
public sealed class GoldenPotDialogAnimations : Component
{
    [Bind] readonly Sprite animComponent = null!;
    [Bind("animComponent")] readonly ClipPlayer clips = null!;

    /// <summary>The picture of a pot that is not full.</summary>
    public static string Picture(int diamonds) => diamonds > 0 ? "events/pot-half" : "events/pot-empty";

    public void InitIdle(int diamonds, GoldenPotGameEvent.PotState state)
    {
        animComponent.Name = state == GoldenPotGameEvent.PotState.FULL ? "events/pot-full" : Picture(diamonds);
        if (!clips.IsPlaying) clips.Play(GoldenPotMotions.Breathe);
    }
}
