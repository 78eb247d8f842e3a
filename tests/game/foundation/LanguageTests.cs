namespace Tests.Foundation;

public class LanguageTests
{
    [Fact]
    public void A_text_follows_the_language_and_falls_back_to_English()
    {
        using var test = new TestHost();
        var changes = 0;
        Language.ChangeLanguageEvent += () => changes++;
        Language.SetTranslations(LanguagesList.Ukr, [Row("a", "One {0}", "Один {0}"), Row("b", "Two", ""), Row("b", "Three", "Три")]);
        Assert.Equal("Один 5", Language.Translate("a", 5));
        Assert.Equal("Two", Language.Translate("b"));
        Assert.Equal("c", Language.Translate("c"));
        Assert.Contains(test.Log, entry => entry.Text == "Translation [c] not found!");
        Language.SetTranslations(LanguagesList.Eng);
        Assert.Equal("One {0}", Language.Translate("a"));
        Assert.Equal(2, changes);
    }

    static LanguageData Row(string key, string english, string ukrainian) => new() { Key = key, LangVec = [english, ukrainian] };
}
