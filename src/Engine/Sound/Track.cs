namespace Quendrix.Engine.Sound;

/// <summary>A piece of sound to write notes on. In a loop, what sounds past the end is heard at the beginning.</summary>
public sealed class Track
{
    private const int FadeOut = SoundClip.SampleRate / 100;

    private readonly Dictionary<(Voice, float, double), float[]> notes = [];
    private readonly float[] samples;
    private readonly bool loops;

    private Track(double seconds, bool loops)
    {
        samples = new float[(int)Math.Round(seconds * SoundClip.SampleRate)];
        this.loops = loops;
    }

    /// <summary>How much of a room is heard around the notes.</summary>
    public float Room { get; set; }

    /// <summary>A clip that is written when it's first needed.</summary>
    /// <param name="peak">The level of the loudest sample.</param>
    public static SoundClip Clip(string name, double seconds, Action<Track> write, float peak = 0.5f, bool loops = false) =>
        new(name, () =>
        {
            var track = new Track(seconds, loops);
            write(track);
            return track.Finish(peak);
        });

    public void Play(Voice voice, float pitch, double at = 0, double seconds = 0, float volume = 1)
    {
        if (!notes.TryGetValue((voice, pitch, seconds), out var note))
            notes[(voice, pitch, seconds)] = note = voice.Render(pitch, seconds);
        var start = (int)(at * SoundClip.SampleRate);
        var count = loops ? note.Length : Math.Min(note.Length, samples.Length - start);
        for (var i = 0; i < count; i++) samples[(start + i) % samples.Length] += note[i] * volume;
    }

    /// <summary>
    /// Plays a line of notes, one a step: "C4" begins a note, "C4+E4" two, "-" holds them and "." is silence.
    /// A "|" takes no time; it helps to read.
    /// </summary>
    public void Play(Voice voice, string line, double step, double at = 0, float volume = 1)
    {
        var marks = line.Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries).Where(static mark => mark != "|").ToArray();
        for (var i = 0; i < marks.Length; i++)
        {
            if (marks[i] is "-" or ".") continue;
            var steps = 1 + marks.Skip(i + 1).TakeWhile(static mark => mark == "-").Count();
            foreach (var note in marks[i].Split('+')) Play(voice, Pitch.Of(note), at + i * step, steps * step, volume);
        }
    }

    private float[] Finish(float peak)
    {
        if (Room > 0)
        {
            var room = new Room();
            // The end of a loop still sounds in the room when it begins again.
            if (loops) room.Fill(samples[^Math.Min(samples.Length, 3 * SoundClip.SampleRate)..], Room);
            room.Fill(samples, Room);
        }
        if (!loops)
            for (var i = 0; i < Math.Min(FadeOut, samples.Length); i++) samples[^(i + 1)] *= (float)i / FadeOut;
        Level(peak);
        return samples;
    }

    private void Level(float peak)
    {
        var loudest = 0f;
        foreach (var sample in samples) loudest = Math.Max(loudest, Math.Abs(sample));
        if (loudest == 0) return;
        foreach (ref var sample in samples.AsSpan()) sample *= peak / loudest;
    }
}
