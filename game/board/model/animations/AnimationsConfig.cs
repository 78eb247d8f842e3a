using System.Text;

namespace Loc.Models.Config;

/// <summary>The names of the board's skeletal animations, put together from their parts.</summary>
public static class AnimationsConfig
{
    public const string Folder = "exportMC/";

    /// <summary>Seconds that the hint animation takes.</summary>
    public const float HintDuration = LocConfig.StepTime * 5.5f;

    public static BonesData LocationAnimsData { get; } = new("LocationAnimations", "Animations/Location", false);

    /// <summary>Colour 0 is the plain name. For example: Line-2_big_Explosion_Horizontal_3.</summary>
    public static string GetAnimationName(
        string subCategory, int color, AnimationType animationType = AnimationType.None, string? customAnimName = null,
        AnimationSuffix suffix = AnimationSuffix.None, int intSuffix = 0)
    {
        var name = new StringBuilder(subCategory);
        if (color > 0) name.Append('-').Append(color);
        if (!string.IsNullOrEmpty(customAnimName)) name.Append('_').Append(customAnimName);
        if (animationType != AnimationType.None) name.Append('_').Append(animationType);
        if (suffix != AnimationSuffix.None) name.Append('_').Append(suffix);
        if (intSuffix > 0) name.Append('_').Append(intSuffix);
        return name.ToString();
    }

    [Spare] public static AnimationData GetAnimData(
        AnimationCategory category, string subCategory, int color, AnimationType animType = AnimationType.None, string? customAnimName = null,
        AnimationSuffix suffix = AnimationSuffix.None, int intSuffix = 0)
    {
        var name = GetAnimationName(subCategory, color, animType, customAnimName, suffix, intSuffix);
        var set = category is AnimationCategory.UI or AnimationCategory.Character ? UIAnimationsConfig.UIAnimsData : LocationAnimsData;
        return new(new(set, $"{Folder}{category}/{subCategory}/{name}"), name);
    }
}
