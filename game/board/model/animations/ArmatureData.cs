namespace Loc.Models.Config;

/// <summary>One animated thing of a set.</summary>
public sealed record ArmatureData(BonesData BonesData, string ArmatureName);
