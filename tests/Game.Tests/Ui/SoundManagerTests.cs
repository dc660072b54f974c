using Quendrix.Engine.Sound;
using Quendrix.Game.Ui;
using Quendrix.Harness;
using static Quendrix.Game.Ui.SoundManager;

namespace Quendrix.Game.Tests.Ui;

public sealed class SoundManagerTests : IDisposable
{
    private readonly HeadlessWindow window = new();
    private readonly SoundManager sounds;

    public SoundManagerTests() => sounds = window.Stage.Kept.Add(new SoundManager(
        new Sound("knock", Clips("knock")) { maxRepeatRate = 0.5f },
        new Sound("cheer", Clips("cheer1", "cheer2", "cheer3")) { escalateTimeout = 1 },
        new Sound("music", Clips("music")) { type = SoundType.BGM, loopForever = true, fadeOutTime = 1 },
        new Sound("rain", Clips("rain")) { type = SoundType.Ambience, loopDuration = 2, fadeOutTime = 0.5f }));

    public void Dispose() => window.Dispose();

    [Fact]
    public void A_sound_that_follows_itself_too_closely_is_heard_once()
    {
        sounds.Play("knock");
        Wait(0.2f);
        sounds.Play("knock");
        Assert.Equal(["knock"], window.Sound.Played);
        Wait(0.4f);
        sounds.Play("knock");
        Assert.Equal(2, window.Sound.Played.Count);
    }

    [Fact]
    public void Quick_successes_sound_ever_better()
    {
        for (var i = 0; i < 4; i++) sounds.PlayEscalate("cheer");
        Wait(1.2f);
        sounds.PlayEscalate("cheer");
        Assert.Equal(["cheer1", "cheer2", "cheer3", "cheer3", "cheer1"], window.Sound.Played);
    }

    [Fact]
    public void Muted_music_plays_on_and_muted_effects_do_not_begin()
    {
        sounds.Play("music");
        sounds.ToggleBGMMute();
        sounds.ToggleSFXMute();
        sounds.Play("knock");
        Assert.Equal(["music"], window.Sound.Played);
        Assert.Equal((true, 0), (sounds.IsPlaying("music"), VolumeOf("music")));

        var afterRestart = window.Stage.Services.Preferences;
        Assert.Equal((1, 1), (afterRestart.GetNumber("SFX_MUTE_SETTING"), afterRestart.GetNumber("BGM_MUTE_SETTING")));
        sounds.ToggleBGMMute();
        sounds.Play("music");
        Assert.Equal((1, 1), (window.Sound.Played.Count, VolumeOf("music")));
    }

    [Fact]
    public void Silence_for_a_video_keeps_what_the_player_has_set()
    {
        sounds.ToggleSFXMute();
        sounds.Play("music");
        sounds.MasterMuted = true;
        Assert.Equal((true, 0), (sounds.BGMMuted, VolumeOf("music")));
        sounds.MasterMuted = false;
        Assert.Equal((true, false, 1), (sounds.SFXMuted, sounds.BGMMuted, VolumeOf("music")));
    }

    [Fact]
    public void A_stopped_sound_fades_and_starts_again_at_full_volume()
    {
        sounds.Play("music");
        sounds.Stop("music");
        Wait(0.5f);
        Assert.InRange(VolumeOf("music"), 0.4f, 0.6f);
        Wait(0.6f);
        Assert.False(sounds.IsPlaying("music"));
        sounds.Play("music");
        Assert.Equal((true, 1), (sounds.IsPlaying("music"), VolumeOf("music")));
    }

    [Fact]
    public void Music_on_its_way_out_comes_back_instead_of_starting_again()
    {
        sounds.Play("music");
        sounds.Stop("music");
        Wait(0.5f);
        sounds.Play("music");
        Wait(1);
        Assert.Equal((1, true, 1), (window.Sound.Played.Count, sounds.IsPlaying("music"), VolumeOf("music")));
    }

    [Fact]
    public void A_limited_loop_ends_after_its_time()
    {
        sounds.Play("rain");
        Wait(1.5f);
        sounds.Play("rain");
        Wait(1.5f);
        Assert.Equal((true, 1), (sounds.IsPlaying("rain"), window.Sound.Played.Count));
        Wait(1.2f);
        Assert.False(sounds.IsPlaying("rain"));
    }

    [Fact]
    public void Interval_plays_repeat_until_they_are_stopped()
    {
        sounds.StartIntervalPlay("knock", 1, 1);
        Wait(3.1f);
        sounds.StopIntervalPlay("knock");
        Wait(2);
        Assert.Equal((3, false), (window.Sound.Played.Count, sounds.IsIntervalPlay("knock")));
    }

    private static SoundClip[] Clips(params string[] names) => [.. names.Select(static name => new SoundClip(name, static () => []))];

    private float VolumeOf(string clip) => window.Sound.Last[clip].Volume;

    private void Wait(float seconds) => window.Frames((int)(seconds * 60));
}
