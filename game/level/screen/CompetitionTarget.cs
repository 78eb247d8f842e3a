namespace Gameplay.Competition;

/// <summary>What a contest collects, by the number that the server has for it.</summary>
public static class CompetitionTarget
{
    const int Fly = 10, LastColor = 7;

    /// <summary>The place of its picture in the views' lists: the sweets by colour, then the winged one.</summary>
    public static int Picture(int element) => element == Fly ? LastColor : element - 1;

    /// <summary>The texts begin with the winged sweet, and go on with those of the colours.</summary>
    public static LocalizationFieldKey Name(int element) =>
        LocalizationFieldKey.competition_welcom_goal_1 + (element is >= 1 and <= LastColor ? element : 0);

    public static bool Counts(int element, ElementType type, int color) =>
        element == Fly ? type == ElementType.FlyBomb : type == ElementType.Simple && color == element - 1;

    public static void Show(this IReadOnlyList<SceneObject> objects, int element)
    {
        for (var i = 0; i < objects.Count; i++) objects[i].IsOn = i == Picture(element);
    }
}
