namespace ContentBuilder;

/// <summary>Speaks to the person who waits. "dotnet run" hides all that a build says, so this goes to the terminal itself where there is one.</summary>
static class Terminal
{
    const string Device = "/dev/tty";

    public static void Tell(string text)
    {
        try
        {
            using var terminal = new StreamWriter(new FileStream(Device, FileMode.Open, FileAccess.Write));
            terminal.WriteLine(text);
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Console.WriteLine(text);
        }
    }
}
