namespace Tests.Foundation;

public class TextTests
{
    [Theory]
    [InlineData("")]
    [InlineData("{\"cells\":[1,2,3]}")]
    [InlineData("Grüße, кит 🐳")]
    public void Packed_text_comes_back_whole(string text) => Assert.Equal(text, TextUtils.DecompressString(TextUtils.CompressString(text)));

    [Fact]
    public void A_long_text_comes_back_whole()
    {
        var text = string.Concat(Enumerable.Range(0, 50_000));
        Assert.Equal(text, TextUtils.DecompressString(TextUtils.CompressString(text)));
    }

    [Theory]
    [InlineData(new byte[] { 1, 0 })]
    [InlineData(new byte[] { 255, 255, 255, 255, 31, 139 })]
    [InlineData(new byte[] { 0, 0, 0, 127, 31, 139 })]
    [InlineData(new byte[] { 5, 0, 0, 0 })]
    public void Damaged_packed_text_is_refused(byte[] packed) =>
        Assert.Throws<InvalidDataException>(() => TextUtils.DecompressString(Convert.ToBase64String(packed)));

    [Theory]
    [InlineData("1.02:03:04", 2, "26:03:04")]
    [InlineData("1.02:03:04", 1, "1 day")]
    [InlineData("00:03:04", 1, "03:04")]
    [InlineData("-00:03:04", 1, "00:00")]
    public void Times_show_days_only_when_there_are_enough(string span, int daysToShow, string shown) =>
        Assert.Equal(shown, TextUtils.ToTime(TimeSpan.Parse(span), "day", daysToShow));

    [Theory]
    [InlineData("1.2.3", 0, 123)]
    [InlineData("1.12.3", 0, 223)]
    [InlineData("1.2.3", 2, 12)]
    [InlineData("1.2", 3, 12)]
    [InlineData("1.x", 0, 0)]
    public void A_version_becomes_one_number(string version, int parts, int number)
    {
        using var test = new TestHost();
        Assert.Equal(number, VersionUtils.ToInt(version, parts));
    }

    [Fact]
    public void No_later_version_will_look_older_than_this_one() =>
        Assert.All(BuildConfig.Version.Split('.'), static digit => Assert.Single(digit));

    [Fact]
    public void Thousands_stand_apart_without_a_place_to_break() => Assert.Equal("-1\u00A0234\u00A0567", TextUtils.FormatWithSpacing(-1234567));

    [Fact]
    public void Dates_go_to_the_server_with_milliseconds() =>
        Assert.Equal("2024-02-03T04:05:06.007Z", StringUtil.ToParseDateFormat(new DateTime(2024, 2, 3, 4, 5, 6, 7))["iso"]);

    [Theory]
    [InlineData("item2", "item10", -1)]
    [InlineData("a1", "a1b", -1)]
    [InlineData("9", "b", -1)]
    [InlineData("20000000000000000000000000", "3", 1)]
    [InlineData("level 12", "level 12", 0)]
    public void Names_are_sorted_by_the_numbers_in_them(string one, string other, int order) =>
        Assert.Equal((order, -order),
            (Math.Sign(AlphanumericComparer.Instance.Compare(one, other)), Math.Sign(AlphanumericComparer.Instance.Compare(other, one))));
}
