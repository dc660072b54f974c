using Quendrix.Engine.Sound;
using static Quendrix.Game.Ui.Sounds.Instruments;

namespace Quendrix.Game.Ui.Sounds;

/// <summary>Short sounds for what the player does and for what happens in a match.</summary>
internal static class Effects
{
    public static IReadOnlyList<SoundClip> All { get; } =
    [
        Track.Clip("click", 0.08, static track =>
        {
            track.Play(new Tone(new(1, 1, 0.05f), new(2.7f, 0.25f, 0.02f)), 880);
            track.Play(Knock, 2600, volume: 0.3f);
        }, peak: 0.3f),
        Track.Clip("click_mainmenu", 0.8, static track => track.Play(Marimba, "D5 A5", step: 0.055), peak: 0.2f),
        Track.Clip("toggle", 0.16, static track =>
        {
            var blip = new Tone(new(1, 1, 0.07f), new(2, 0.2f, 0.04f));
            track.Play(blip, Pitch.Of("A5"), volume: 0.7f);
            track.Play(blip, Pitch.Of("E6"), at: 0.05);
        }, peak: 0.3f),
        Track.Clip("fade", 0.32, static track =>
            track.Play(new Noise(0.5f, 1.2f) { Attack = 0.1f, Release = 0.16f, GlideFrom = 0.4f, GlideTime = 0.25f }, 900, seconds: 0.16),
            peak: 0.16f),
        Track.Clip("swipe", 0.22, static track =>
            track.Play(new Noise(0.3f, 1.6f) { Attack = 0.06f, Release = 0.12f, GlideFrom = 0.35f, GlideTime = 0.16f }, 2200, seconds: 0.1),
            peak: 0.2f),
        Track.Clip("congrat", 2.2, static track =>
        {
            track.Room = 0.25f;
            track.Play(Marimba, "D5 F#5 A5 D6+F#6", step: 0.11);
            track.Play(Bell, "D6 . A6", step: 0.11, at: 0.44, volume: 0.25f);
            track.Play(Piano, "D4+A4+F#5 -", step: 0.5, at: 0.33, volume: 0.5f);
        }, peak: 0.4f),
        Track.Clip("chaching", 1.1, static track =>
        {
            track.Room = 0.12f;
            track.Play(Knock, 1800, volume: 0.8f);
            track.Play(Shaker, 5200, at: 0.05, volume: 0.5f);
            track.Play(Bell, Pitch.Of("B6"), at: 0.13, volume: 0.5f);
            track.Play(Bell, Pitch.Of("E7"), at: 0.2, volume: 0.6f);
        }, peak: 0.25f),
        Track.Clip("trumpet", 1.2, static track =>
        {
            track.Room = 0.3f;
            track.Play(Horn, "A4 D5 A4 D5 - -", step: 0.13);
        }, peak: 0.22f),
        Track.Clip("training_batting", 0.5, static track =>
        {
            track.Room = 0.25f;
            track.Play(Knock, 1900);
            track.Play(new Tone(new(1, 1, 0.09f), new(2.3f, 0.5f, 0.05f)), 640, volume: 0.5f);
            track.Play(Drum, 120, volume: 0.15f);
        }, peak: 0.4f),
        Track.Clip("training_whistle_short", 0.5, static track =>
        {
            track.Room = 0.15f;
            track.Play(new Tone(new(1, 1), new(1.02f, 0.4f))
            {
                Attack = 0.02f, Release = 0.06f, Vibrato = 0.02f, VibratoRate = 38, GlideFrom = 0.92f, GlideTime = 0.04f,
            },
                2350, seconds: 0.24);
            track.Play(new Noise(0.8f, 3) { Attack = 0.02f }, 2400, seconds: 0.24, volume: 0.2f);
        }, peak: 0.14f),
    ];
}
