namespace Gameplay.GoldenPot;

/// <summary>The pot in its dialog, as full as it is.</summary>
public sealed class GoldenPotDialogAnimations : Component
{
    [Bind] readonly Sprite animComponent = null!;
    [Bind("animComponent")] readonly ClipPlayer clips = null!;

    public void InitIdle(GoldenPotGameEvent.PotState state)
    {
        animComponent.Name = state switch
        {
            GoldenPotGameEvent.PotState.FULL => "events/pot-full",
            GoldenPotGameEvent.PotState.MIN_VALUE_COLLECTED => "events/pot-half",
            _ => "events/pot-empty",
        };
        if (!clips.IsPlaying) clips.Play(GoldenPotMotions.Breathe);
    }
}
