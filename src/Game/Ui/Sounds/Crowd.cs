using Quendrix.Engine.Sound;

namespace Quendrix.Game.Ui.Sounds;

/// <summary>Those who have come to see a match.</summary>
internal static class Crowd
{
    private const int People = 140;
    private const double Seconds = 2.9;

    /// <summary>
    /// Everybody claps at a pace of his own, begins a little later than the first and stops when he has had enough. Some cheer.
    /// </summary>
    public static SoundClip Applause { get; } = Track.Clip("applause", Seconds + 0.4, static track =>
    {
        track.Room = 0.3f;
        var random = new Random(11);
        for (var person = 0; person < People; person++)
        {
            var clap = new Noise(0.03f, 1.4f) { Attack = 0.001f, Release = 0.04f };
            var (pitch, near, pause) = (800 + 1300 * random.NextSingle(), 0.4f + 0.6f * random.NextSingle(), 0.2 + 0.12 * random.NextDouble());
            var end = Seconds * (0.45 + 0.55 * random.NextDouble());
            for (var at = 0.6 * random.NextDouble(); at < end; at += pause * (0.94 + 0.12 * random.NextDouble()))
                track.Play(clap, pitch, at, volume: near * (float)(1 - 0.7 * at / end));
        }
        foreach (var vowel in (float[])[620, 1150])
            track.Play(new Noise(9, 2) { Attack = 0.5f, Release = 2 }, vowel, seconds: 0.7, volume: 0.5f);
    }, peak: 0.28f);
}
