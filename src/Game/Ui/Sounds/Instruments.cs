using Quendrix.Engine.Sound;

namespace Quendrix.Game.Ui.Sounds;

/// <summary>The voices that the game's sounds and music are played on.</summary>
internal static class Instruments
{
    /// <summary>Wooden bars under a soft mallet.</summary>
    public static Voice Marimba { get; } = new Tone(new(1, 1, 1.1f), new(3.93f, 0.18f, 0.25f), new(9.2f, 0.05f, 0.08f)) { Release = 0.9f };

    public static Voice Bell { get; } = new Tone(
        new(1, 1, 1.8f), new(2.01f, 0.5f, 1.2f), new(2.74f, 0.3f, 0.7f), new(5.4f, 0.16f, 0.4f)) { Release = 1.2f };

    /// <summary>A mellow electric piano.</summary>
    public static Voice Piano { get; } = new Tone(
        new(1, 1, 3), new(2, 0.3f, 1.4f), new(3, 0.1f, 0.8f), new(7.02f, 0.05f, 0.15f)) { Attack = 0.006f, Release = 0.35f };

    /// <summary>Two choirs a little apart, so that the chord moves. One is softer, or they would silence each other now and then.</summary>
    public static Voice Pad { get; } = new Tone(
        new(0.998f, 1), new(1.002f, 0.5f), new(2.003f, 0.3f), new(1.996f, 0.15f), new(3, 0.1f)) { Attack = 0.9f, Release = 1.4f };

    public static Voice Bass { get; } = new Tone(new(1, 1, 4), new(2, 0.45f, 2), new(3, 0.15f, 1)) { Attack = 0.012f, Release = 0.15f };

    public static Voice Horn { get; } = new Tone(
        new(1, 0.7f), new(2, 1), new(3, 0.75f), new(4, 0.5f), new(5, 0.28f), new(6, 0.16f), new(7, 0.08f))
    {
        Attack = 0.045f, Release = 0.12f, GlideFrom = 0.97f, GlideTime = 0.06f, Vibrato = 0.004f,
    };

    public static Voice Drum { get; } = new Tone(new(1, 1, 0.28f), new(1.6f, 0.2f, 0.1f)) { GlideFrom = 2.2f, GlideTime = 0.05f, Release = 0.3f };

    public static Voice Shaker { get; } = new Noise(0.09f, 1.5f) { Attack = 0.012f, Release = 0.1f };

    public static Voice Knock { get; } = new Noise(0.06f, 4) { Release = 0.08f };
}
