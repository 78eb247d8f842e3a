namespace Loc.Controllers;

/// <summary>The level's own chance, which a level description can fix, so that every game of it has the same spawns and directions.</summary>
public sealed class RandomController : LocController
{
    const int TestSeed = 42;

    Random localRandom = null!;

    /// <summary>A change begins a new sequence: always the same one in test mode.</summary>
    public bool TestMode
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            Restart();
        }
    }

    /// <summary>From 0 up to, not including, 1.</summary>
    public float Next => localRandom.NextSingle();

    /// <summary>Leaves out the maximum.</summary>
    public int RandomInt(int min, int max) => min + (int)MathF.Floor(Next * (max - min));

    /// <summary>Leaves out the maximum.</summary>
    public float RandomFloat(double min, double max) => (float)(min + Next * (max - min));

    [Spare] public int RandomSign() => RandomBool() ? -1 : 1;

    public bool RandomBool() => Next < .5f;

    /// <summary>
    /// Any value of the enumeration but its last, where negative values count as the highest: for <see cref="Directions"/> one of the four.
    /// </summary>
    public T RandomEnum<T>() where T : struct, Enum => Values<T>.All[RandomInt(0, Values<T>.All.Length - 1)];

    public override void OnAdd() => Restart();

    void Restart() => localRandom = new(TestMode ? TestSeed : Host.Current.Random.Next());

    static class Values<T> where T : struct, Enum
    {
        public static readonly T[] All = Enum.GetValues<T>();
    }
}
