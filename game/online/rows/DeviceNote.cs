namespace Orvane;

/// <summary>What a player's row notes of one device.</summary>
/// <param name="Revision">The row's revision that the device made when it wrote this.</param>
/// <param name="Part">How many of each kind came from the device; below nothing where it has spent what came from elsewhere.</param>
/// <param name="OpenPayment">So many diamonds it had paid for what it hadn't got yet.</param>
/// <param name="Run">Names the run of the game that wrote this. A copy of the game's folder has the same note, but runs of its own.</param>
public readonly record struct DeviceNote(int Revision, int[] Part, int OpenPayment, int Run)
{
    /// <summary>The kinds that older games note as well; they leave out what stands behind their open payment.</summary>
    const int First = 5;

    public static DeviceNote Read(object? noted, int kinds)
    {
        int[] numbers = [.. (noted as List<object?> ?? []).Select(static number => number as int? ?? 0), .. new int[kinds + 3]];
        return new(numbers[0], [.. numbers[1..(First + 1)], .. numbers[(First + 3)..(kinds + 3)]], numbers[First + 1], numbers[First + 2]);
    }

    public int[] Write() => [Revision, .. Part[..First], OpenPayment, Run, .. Part[First..]];
}
