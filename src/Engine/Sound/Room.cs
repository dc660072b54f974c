namespace Quendrix.Engine.Sound;

/// <summary>Lets sound linger as between walls.</summary>
internal sealed class Room
{
    private const float Reflection = 0.78f;
    private const float Softness = 0.35f;

    /// <summary>Lengths without a common factor, so that no pitch stands out.</summary>
    private readonly Delay[] walls = [new(1423), new(1559), new(1693), new(1811)];

    private readonly Delay[] corners = [new(223), new(557)];

    public void Fill(Span<float> samples, float share)
    {
        foreach (ref var sample in samples) sample += share * Next(sample);
    }

    private float Next(float sample)
    {
        var sum = 0f;
        foreach (var wall in walls)
        {
            var heard = wall.Oldest;
            // Walls swallow high tones first.
            wall.Soft += (heard - wall.Soft) * (1 - Softness);
            wall.Push(sample + wall.Soft * Reflection);
            sum += heard;
        }
        sum /= walls.Length;
        foreach (var corner in corners)
        {
            var heard = corner.Oldest;
            var kept = sum + heard / 2;
            corner.Push(kept);
            sum = heard - kept / 2;
        }
        return sum;
    }

    private sealed class Delay(int length)
    {
        private readonly float[] line = new float[length];
        private int next;

        public float Soft { get; set; }

        public float Oldest => line[next];

        public void Push(float sample)
        {
            line[next] = sample;
            if (++next == line.Length) next = 0;
        }
    }
}
