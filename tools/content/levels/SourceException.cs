namespace ContentBuilder.Levels;

/// <summary>Something is wrong in this file, of several that are made into one.</summary>
sealed class SourceException(string file, string what) : FormatException($"{file}: {what}")
{
    public string File => file;
    public string What => what;
}
