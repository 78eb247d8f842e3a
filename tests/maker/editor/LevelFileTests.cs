using Redactor;

namespace Tests.Editor;

public sealed class LevelFileTests
{
    /// <summary>What the editor saves without a change, a person finds as it was.</summary>
    [Fact]
    public void Every_level_is_written_as_it_was_read()
    {
        using var test = new TestHost();
        var files = Directory.GetFiles(LevelFiles.Find(), "*.txt");
        Assert.NotEmpty(files);
        Assert.All(files, static file => Assert.Equal(File.ReadAllText(file), LevelWriter.Write(LevelWriter.Read(File.ReadAllText(file)), File.ReadLines(file).First())));
    }
}
