namespace Engine;

/// <summary>Where a program keeps its files: by the system's convention, or where an environment variable says.</summary>
public static class DataFolder
{
    public static string Of(string program, string variable) =>
        Environment.GetEnvironmentVariable(variable) is { Length: > 0 } chosen
            ? chosen
            : Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify),
                program);
}
