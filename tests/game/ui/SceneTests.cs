using SkiaSharp;
using Tests.Dialogs;
using Tests.Shell;

namespace Tests.Interface;

public sealed class SceneTests
{
    public static TheoryData<string> Names =>
        [.. Directory.GetFiles(Path.Combine(AppContext.BaseDirectory, "content", "scenes")).Select(file => Path.GetFileNameWithoutExtension(file)!)];

    [Theory, MemberData(nameof(Names))]
    public void Everything_that_a_scene_shows_and_plays_is_there(string name)
    {
        using var test = new TestHost();
        var scene = LittleScene.Load(name)!;
        new SceneObject("stage").Add<SceneStage>().Build(scene);
        test.Host.Renderer.Draw(new SKCanvas(new SKBitmap(72, 128)));
        foreach (var sound in scene.Sounds) Assert.True(Host.One<Content>().Exists($"sounds/{sound.Name!.Replace('.', '/')}"), sound.Name);
        Assert.Empty(test.Log);
    }

    [Fact]
    public void The_view_goes_dark_before_a_scene_opens()
    {
        using var run = new GameRun();
        run.Test.Until(static () => UIManager.ScreenManager.CurrentScreen is HomeScreen { Phase: ViewPhase.Shown });
        SceneDialog.Play("snack", static _ => { });
        run.Test.Seconds(.25f);
        using var picture = SKBitmap.Decode(run.Test.Host.Renderer.Picture(72, 128));
        Assert.All(picture.Pixels, static pixel => Assert.InRange(pixel.Green, 0, 40));
    }

    /// <summary>Each request has one outcome, and the next one shows the next scene, also after a restart.</summary>
    [Fact]
    public void A_gift_is_earned_by_watching_to_the_end()
    {
        var folder = Directory.CreateTempSubdirectory().FullName;
        List<string> outcomes = [];
        using (var run = new GameRun(folder))
        {
            run.AcceptPrivacyPolicy();
            Ask();
            run.Test.Press("cancelButton");
            Assert.Empty(outcomes);
            Wait(run, 12);
            Ask();
            run.Test.Press("confirmButton");
            Wait(run, 1);
        }
        using (var run = new GameRun(folder))
        {
            run.Settle();
            Ask();
            run.Test.Press("cancelButton");
            run.Test.Press("closeButton");
            run.Test.Seconds(20);
            run.Test.ClickBeside();
            run.Test.Press("closeButton");
            run.Test.Press("confirmButton");
            Wait(run, 2);
        }
        Assert.Equal(["granted", "not wanted", "declined"], outcomes);
        Directory.Delete(folder, recursive: true);

        void Ask() =>
            App.Controllers.Ads.ShowRewardedAd(() => outcomes.Add("granted"), () => outcomes.Add("declined"), () => outcomes.Add("unavailable"),
                () => outcomes.Add("not wanted"));

        void Wait(GameRun run, float seconds)
        {
            var before = outcomes.Count;
            run.Test.Until(() => outcomes.Count > before, seconds);
            run.Test.Seconds(AdRequest.Patience);
            Assert.Equal(before + 1, outcomes.Count);
        }
    }
}
