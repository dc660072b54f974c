namespace Quendrix.Engine.Sound;

/// <summary>Frequencies by the names of notes, as in "A4", "F#3" and "Bb5".</summary>
public static class Pitch
{
    private const string Steps = "C D EF G A B";

    public static float Of(string note)
    {
        var step = Steps.IndexOf(note[0]);
        if (step < 0 || !int.TryParse(note.AsSpan(note.Length - 1), out var octave)) throw new FormatException($"{note} is no note.");
        var shift = note.Length == 2 ? 0 : note[1] == '#' ? 1 : -1;
        var fromA4 = step + shift - 9 + 12 * (octave - 4);
        return 440 * MathF.Pow(2, fromA4 / 12f);
    }
}
