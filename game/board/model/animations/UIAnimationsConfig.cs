namespace Loc.Models.Config;

/// <summary>The names of the interface's skeletal animations. Without a name of its own an animation is called like its armature.</summary>
public static class UIAnimationsConfig
{
    public const string Folder = AnimationsConfig.Folder;

    public static BonesData UIAnimsData { get; } = new("UIAnimations", "Animations/UI", true);

    public static ArmatureData UIArmature(string name) => new(UIAnimsData, $"{Folder}UI/{name}");

    [Spare]
    public static AnimationData UIAnimationData(string armature, string? animation = null) => new(UIArmature(armature), animation ?? armature);

    public static ArmatureData CharacterArmature(string name) => new(UIAnimsData, $"{Folder}Characters/{name}");

    [Spare]
    public static AnimationData CharacterAnimationData(string armature, string? animation = null) =>
        new(CharacterArmature(armature), animation ?? armature);
}
