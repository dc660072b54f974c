using Quendrix.Engine.Sound;
using static Quendrix.Game.Ui.Sounds.Instruments;

namespace Quendrix.Game.Ui.Sounds;

/// <summary>A quiet afternoon at the club: sixteen slow bars in D, with the tune every other time.</summary>
internal static class HomeMusic
{
    private const double Beat = 60.0 / 76;

    private const string Chords = """
        F#3+A3+D4 F#3+B3+D4 G3+B3+D4  E3+B3+C#4 | F#3+A3+D4 E3+A3+C#4 G3+B3+D4 E3+A3+D4
        G3+B3+D4  G3+A3+C#4 F#3+A3+D4 F#3+B3+D4 | G3+B3+D4  E3+A3+C#4 E3+G3+D4 E3+A3+D4
        """;

    private const string Roots = """
        D3 A2 | B2 F#2 | G2 D3 | A2 E2 | D3 A2 | F#2 C#3 | G2 D3 | A2 -
        E2 B2 | A2 E2  | D3 A2 | B2 F#2 | G2 D3 | F#2 C#3 | E2 B2 | A2 -
        """;

    private const string Broken = """
        D4 . A4 C#5 . A4 F#4 . | B3 . F#4 A4 . D5 A4 . | G3 . D4 F#4 . B4 F#4 . | A3 . E4 B4 . C#5 B4 .
        D4 . A4 C#5 . F#5 C#5 . | F#3 . C#4 E4 . A4 E4 . | G3 . D4 B4 . D5 B4 . | A3 . E4 A4 . D5 - -
        E4 . B4 D5 . B4 G4 .   | A3 . E4 G4 . C#5 G4 . | D4 . A4 C#5 . A4 F#4 . | B3 . F#4 A4 . D5 A4 .
        G3 . D4 F#4 . B4 F#4 . | F#3 . C#4 E4 . A4 E4 . | E4 . G4 B4 . D5 B4 . | A3 . E4 A4 . D5 - -
        """;

    private const string Melody = """
        . . F#5 - A5 - - - | . . F#5 E5 D5 - - - | . . B4 - D5 - E5 - | - - - . . . . .
        . . F#5 - A5 - B5 - | A5 - - - E5 - - - | . . D5 E5 F#5 - - - | E5 - - - . . . .
        . . G5 - F#5 - D5 - | E5 - - - . . A4 - | F#5 - - - A5 - F#5 - | D5 - - - . . . .
        . . B4 D5 F#5 - - - | E5 - C#5 - A4 - - - | B4 - D5 - G5 - F#5 - | E5 - - - . . . .
        """;

    public static SoundClip Clip { get; } = Track.Clip("bgm", 128 * Beat, static track =>
    {
        track.Room = 0.3f;
        track.Play(Pad, $"{Chords} {Chords}", 4 * Beat, volume: 0.05f);
        track.Play(Bass, $"{Roots} {Roots}", 2 * Beat, volume: 0.35f);
        track.Play(Piano, $"{Broken} {Broken}", Beat / 2, volume: 0.22f);
        track.Play(Marimba, Melody, Beat / 2, volume: 0.4f);
    }, peak: 0.4f, loops: true);
}
