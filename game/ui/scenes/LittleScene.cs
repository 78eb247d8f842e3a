namespace Core.UI;

/// <summary>A short play of Quorra and Bizzle. The build has turned its text, in content/scenes, into parts that move along straight ways.</summary>
public sealed record LittleScene(float Seconds, List<ScenePart> Parts, List<SceneMoment> Sounds)
{
    /// <summary>Null when there is no such scene, or its file is damaged.</summary>
    public static LittleScene? Load(string name) => Json.Read<LittleScene>(Host.One<Content>().Text($"scenes/{name}"));
}
