namespace Tests.Foundation;

public class StorageTests
{
    [Fact]
    public void A_cipher_text_needs_its_own_key_and_damage_is_no_crash()
    {
        using var test = new TestHost();
        var secret = Utilites.Encrypt("пригода 🐝", "key");
        Assert.Equal("пригода 🐝", Utilites.Decrypt(secret, "key"));
        Assert.NotEqual("пригода 🐝", Utilites.Decrypt(secret, "other"));
        Assert.Null(Utilites.Decrypt(secret[..^3], "key"));
        Assert.Null(Utilites.Decrypt("half a fi", "key"));
        Assert.Equal(24, Utilites.Encrypt("", "key").Length);
    }

    [Theory]
    [InlineData("../settings")]
    [InlineData("..")]
    [InlineData("a/../b")]
    [InlineData("a\\b")]
    public void No_file_name_leads_out_of_the_game_folder(string name) =>
        Assert.Throws<ArgumentException>(() => new GameFiles(Path.GetTempPath()).WriteText(name, ""));

    [Fact]
    public void Json_numbers_and_texts_convert_on_demand()
    {
        var row = Json.ParseObject("""{"n":3,"step":119.1,"t":"5","on":true,"in":{"list":[1,"a"]},"at":"2024-02-03T04:05:06.007Z"}""")!;
        Assert.Equal((3, 3L, 119.1m, 5, true),
            (row.Get<int>("n"), row.Get<long>("n"), row.Get<decimal>("step"), row.Get<int>("t"), row.Get<bool>("on")));
        Assert.Equal(new DateTime(2024, 2, 3, 4, 5, 6, 7), row.Get<DateTime>("at"));
        Assert.Equal(7, row.SafeGet("in", 7));
        Assert.Equal("""{"list":[1,"a"]}""", Json.Write(row.GetDictByKey("in")));
        Assert.Null(Json.Parse("<html>"));
        Assert.Null(Json.Parse("""["half a smile: \ud83d"]"""));
    }
}
