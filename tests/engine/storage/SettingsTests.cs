using Engine;

namespace Tests;

public sealed class SettingsTests : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory().FullName;

    string FilePath => Path.Combine(folder, "settings.json");

    [Fact]
    public void Values_keep_their_types_and_reach_the_disk_within_a_second()
    {
        using var test = new TestHost();
        var settings = new Settings(test.Host, FilePath);
        settings.Set("int", 5);
        settings.Set("float", .1f);
        settings.Set("text", "i:5 \n ü");
        Assert.False(File.Exists(FilePath));
        test.Seconds(1.1f);
        settings.Flush();
        var again = new Settings(test.Host, FilePath);
        Assert.Equal((5, .1f, "i:5 \n ü"), (again.GetInt("int"), again.GetFloat("float"), again.GetText("text")));
        Assert.Equal(3, again.GetInt("text", 3));
    }

    [Theory]
    [InlineData("")]
    [InlineData("{\"a\":")]
    [InlineData("null")]
    [InlineData("{\"a\":\"\"}")]
    [InlineData("{\"a\":\"i:x\"}")]
    public void A_damaged_file_is_set_aside_and_the_last_but_one_state_serves(string damage)
    {
        using var test = new TestHost();
        using (var settings = new Settings(test.Host, FilePath)) settings.Set("a", 1);
        using (var settings = new Settings(test.Host, FilePath)) settings.Set("a", 2);
        File.WriteAllText(FilePath, damage);
        Assert.Equal(1, new Settings(test.Host, FilePath).GetInt("a"));
        Assert.True(File.Exists(FilePath + ".damaged"));
        Assert.Contains(test.Log, entry => entry.Kind == LogKind.Error);
    }

    [Fact]
    public void A_pause_brings_everything_to_disk()
    {
        using var test = new TestHost();
        var settings = new Settings(test.Host, FilePath);
        settings.Set("a", 1);
        test.Host.Pause(true);
        Assert.Equal(1, new Settings(test.Host, FilePath).GetInt("a"));
    }

    [Fact]
    public void What_the_disk_refuses_is_told_once_and_written_later()
    {
        using var test = new TestHost();
        var settings = new Settings(test.Host, FilePath);
        Directory.CreateDirectory(FilePath + ".new");
        settings.Set("a", 1);
        for (var i = 0; i < 3; i++)
        {
            test.Seconds(1.1f);
            settings.Flush();
        }
        Directory.Delete(FilePath + ".new");
        Assert.Single(test.Log);
        settings.Flush();
        Assert.Equal(1, new Settings(test.Host, FilePath).GetInt("a"));
    }

    public void Dispose() => Directory.Delete(folder, true);
}
