using Quendrix.Engine.Sound;

namespace Quendrix.Game.Ui.Sounds;

/// <summary>Those who have come to see a match.</summary>
internal static class Crowd
{
    private const int Hands = 260;
    private const double Seconds = 2.2;

    /// <summary>Many hands, none of which claps in time with another; they die away one after the other.</summary>
    public static SoundClip Applause { get; } = Track.Clip("applause", Seconds + 0.4, static track =>
    {
        track.Room = 0.3f;
        var random = new Random(11);
        for (var hand = 0; hand < Hands; hand++)
        {
            var at = Seconds * Math.Pow(random.NextDouble(), 1.3);
            var clap = new Noise(0.02f, 1.4f) { Attack = 0.001f, Release = 0.03f };
            track.Play(clap, 900 + 1400 * random.NextSingle(), seconds: 0.01, at: at, volume: (0.3f + 0.7f * random.NextSingle()) * (float)(1 - at / (Seconds * 1.15)));
        }
    }, peak: 0.28f);
}
