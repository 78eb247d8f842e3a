namespace Loc.Models.Config;

/// <summary>One movement of an animated thing.</summary>
public sealed record AnimationData(ArmatureData ArmatureData, string AnimationName);
