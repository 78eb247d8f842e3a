using Engine;
using Tests.Shell;

namespace Tests.Foundation;

public class SoundTests
{
    [Fact]
    public void A_burst_of_blasts_sounds_like_one()
    {
        using var test = new TestHost();
        var mixer = Host.One<Mixer>();
        var started = new HashSet<Sound>();
        for (var i = 0; i < 10; i++)
        {
            App.Media.PlayBombExplosion(BombExplosionSound.Line);
            started.UnionWith(mixer.Playing);
            test.Steps();
        }
        Assert.Single(started);
        App.Media.PlayBombExplosion(BombExplosionSound.Area);
        Assert.Equal("ElementsSounds.AreaBombExplosion", mixer.Playing[^1].Clip.Name);
    }

    [Fact]
    public void The_players_switches_hold_from_the_start()
    {
        var folder = Directory.CreateTempSubdirectory().FullName;
        using (new GameRun(folder)) App.Models.Settings.HasMusic = false;
        using (new GameRun(folder))
            Assert.Equal((-80, 0), (App.Media.AudioMixerController.MusicVol, App.Media.AudioMixerController.SoundVol));
        Directory.Delete(folder, true);
    }

    [Fact]
    public void The_music_follows_the_screen_and_goes_on_where_it_stays_the_same()
    {
        using var run = new GameRun();
        run.Test.Until(() => Music().Count > 0);
        var garden = Assert.Single(Music());
        UIManager.ChangeScreen<PrehistoryScreen>();
        run.Test.Seconds(2);
        Assert.Equal([garden], Music());

        static List<Sound> Music() => [.. Host.One<Mixer>().Playing.Where(sound => sound.Loops)];
    }
}
