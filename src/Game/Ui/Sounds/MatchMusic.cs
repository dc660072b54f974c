using Quendrix.Engine.Sound;
using static Quendrix.Game.Ui.Sounds.Instruments;

namespace Quendrix.Game.Ui.Sounds;

/// <summary>A match under way: sixteen bars in E minor on a light, steady beat.</summary>
internal static class MatchMusic
{
    private const double Beat = 60.0 / 104;
    private const int Bars = 16;

    private const string Chords = """
        G3+B3+D4 G3+C4+E4 G3+B3+D4 F#3+A3+D4 | G3+B3+D4 G3+C4+E4 G3+B3+D4 F#3+A3+D4
        A3+C4+E4 G3+C4+E4 G3+B3+E4 F#3+A3+D4 | A3+C4+E4 G3+C4+E4 F#3+A3+D4 F#3+B3+D#4
        """;

    private const string Roots = """
        E2 . E2 . . E2 . G2 | C3 . C3 . . C3 . B2 | G2 . G2 . . G2 . A2 | D3 . D3 . . D3 . B2
        E2 . E2 . . E2 . G2 | C3 . C3 . . C3 . B2 | G2 . G2 . . G2 . A2 | D3 . D3 . . A2 . G2
        A2 . A2 . . A2 . B2 | C3 . C3 . . C3 . B2 | E2 . E2 . . E2 . G2 | D3 . D3 . . D3 . B2
        A2 . A2 . . A2 . B2 | C3 . C3 . . C3 . E3 | D3 . D3 . . D3 . A2 | B2 . B2 . . F#2 . B2
        """;

    private const string Pattern = """
        E4 B4 G4 B4 D5 B4 G4 B4 | E4 C5 G4 C5 E5 C5 G4 C5 | D4 B4 G4 B4 D5 B4 G4 B4 | D4 A4 F#4 A4 D5 A4 F#4 A4
        E4 B4 G4 B4 D5 B4 G4 B4 | E4 C5 G4 C5 E5 C5 G4 C5 | D4 B4 G4 B4 D5 B4 G4 B4 | D4 A4 F#4 A4 D5 E5 F#5 A4
        E4 C5 A4 C5 E5 C5 A4 C5 | E4 C5 G4 C5 E5 C5 G4 C5 | E4 B4 G4 B4 E5 B4 G4 B4 | D4 A4 F#4 A4 D5 A4 F#4 A4
        E4 C5 A4 C5 E5 C5 A4 C5 | E4 C5 G4 C5 E5 C5 G4 C5 | D4 A4 F#4 A4 D5 A4 F#4 A4 | D#4 B4 F#4 B4 D#5 B4 F#4 B4
        """;

    private const string Melody = """
        . . . . . . . . | . . . . . . . . | . . B4 D5 G5 - - - | F#5 - - D5 - - - -
        . . . . . . . . | . . . . E5 - G5 - | B5 - - - A5 - G5 - | F#5 - - - - - . .
        . . E5 - A5 - G5 - | E5 - - - - - . . | . . E5 G5 B5 - - - | A5 - - F#5 - - - -
        . . E5 - A5 - B5 - | C6 - - B5 G5 - - - | A5 - - - F#5 - - - | B5 - - - - - . .
        """;

    public static SoundClip Clip { get; } = Track.Clip("bgm_live", 4 * Bars * Beat, static track =>
    {
        track.Room = 0.2f;
        track.Play(Pad, Chords, 4 * Beat, volume: 0.05f);
        track.Play(Bass, Roots, Beat / 2, volume: 0.3f);
        track.Play(Marimba, Pattern, Beat / 2, volume: 0.2f);
        track.Play(Piano, Melody, Beat / 2, volume: 0.35f);
        for (var beat = 0; beat < 4 * Bars; beat++) PlayDrums(track, beat);
    }, peak: 0.46f, loops: true);

    private static void PlayDrums(Track track, int beat)
    {
        var at = beat * Beat;
        if (beat % 2 == 0) track.Play(Drum, 55, at, volume: 0.6f);
        else track.Play(Knock, 1500, at, volume: 0.12f);
        track.Play(Shaker, 6000, at, volume: 0.05f);
        track.Play(Shaker, 6000, at + Beat / 2, volume: 0.09f);
    }
}
