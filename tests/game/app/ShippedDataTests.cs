namespace Tests.Shell;

public class ShippedDataTests
{
    [Fact]
    public void The_game_brings_all_that_it_starts_with()
    {
        using var run = new GameRun();
        run.Settle();
        Assert.Equal(Enumerable.Range(1, AppConfig.LevelCount), App.Models.Map.GetLocations().Select(level => level.Number));
        Assert.NotNull(App.Controllers.Tips.GetTipDataByLevel(1));
        Assert.NotNull(ParseConfigData.Parse(Host.One<Content>().Text("config.json")!));
        foreach (var language in Enum.GetValues<LanguagesList>())
        {
            Language.SetTranslations(language);
            foreach (var key in Enum.GetValues<LocalizationFieldKey>()) Assert.NotEmpty(key.Translate());
        }
        Assert.DoesNotContain(run.Test.Log, entry => entry.Kind is LogKind.Warning or LogKind.Error);
    }
}
