namespace Engine;

/// <summary>A number that is drawn by lot between two others.</summary>
public readonly record struct Between(float Least, float Most)
{
    public static implicit operator Between(float always) => new(always, always);

    public static implicit operator Between((float Least, float Most) range) => new(range.Least, range.Most);

    internal float Draw(Random random) => Least + (Most - Least) * random.NextSingle();
}
