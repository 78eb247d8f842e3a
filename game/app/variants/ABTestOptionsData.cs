/// <summary>One thing for each group of a test.</summary>
/// <param name="options">That of group 1 comes first.</param>
[Spare]
public sealed class ABTestOptionsData<T>(int testId, params T[] options)
{
    /// <summary>What this player gets; nothing when there are more groups than things.</summary>
    public T? GetValue()
    {
        var index = App.Models.ABTesting.GetABGroup(testId) - 1;
        if (index >= 0 && index < options.Length) return options[index];
        Log.Warning($"Trying to get option in wrong index: {index}");
        return default;
    }
}
