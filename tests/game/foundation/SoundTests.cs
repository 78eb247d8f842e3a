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
    public void The_matches_of_a_move_climb_a_scale_that_never_begins_like_the_last()
    {
        using var test = new TestHost();
        var first = -1;
        for (var move = 0; move < 20; move++)
        {
            App.Media.MatchSound.Begin();
            var began = Step();
            Assert.InRange(began, 0, 2);
            Assert.NotEqual(first, began);
            first = began;
            for (var step = began + 1; step < 16; step++) Assert.Equal(step, Step());
            Assert.Equal(11, Step());
        }

        int Step()
        {
            App.Media.MatchSound.Play();
            return App.Media.Config.LocationSounds.MatchesList.ToList().IndexOf(Host.One<Mixer>().Playing[^1].Clip.Name);
        }
    }

    [Theory]
    [InlineData(1, "Music.Board")]
    [InlineData(96, "Music.BoardQuiet")]
    [InlineData(97, "Music.Orchard")]
    [InlineData(AppConfig.LevelCount, "Music.ObservatoryQuiet")]
    public void Every_place_has_its_music_and_a_rhythm_for_the_last_moves(int level, string piece)
    {
        using var test = new TestHost();
        App.Media.Music.Play(level, isHard: false);
        var music = Host.One<Mixer>().Playing.ToList();
        Assert.Equal([piece, piece.Replace("Quiet", "") + "Drive"], music.Select(sound => sound.Clip.Name));
        Assert.All(music, sound => Assert.True(sound.Clip.Frames > 0));
        test.Seconds(1);
        Assert.Equal(Decibels.Silence, music[1].Volume);
        App.Media.Music.Drive(true);
        test.Seconds(2);
        Assert.Equal(0, music[1].Volume);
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
