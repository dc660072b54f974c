namespace Quendrix.Server.World;

internal static class RandomExtensions
{
    public static T Pick<T>(this Random random, IReadOnlyList<T> from) => from[random.Next(from.Count)];

    public static T[] Shuffled<T>(this Random random, IEnumerable<T> items)
    {
        T[] shuffled = [.. items];
        random.Shuffle(shuffled);
        return shuffled;
    }

    /// <summary>Both ends included.</summary>
    public static int Between(this Random random, int least, int most) => random.Next(least, most + 1);

    public static double Between(this Random random, double least, double most) => least + random.NextDouble() * (most - least);

    /// <summary>Around 0, in two of three cases by less than 1 and never by more than 3.</summary>
    public static double NextNormal(this Random random) => 2 * (random.NextDouble() + random.NextDouble() + random.NextDouble() - 1.5);

    public static Guid NextId(this Random random)
    {
        var bytes = new byte[16];
        random.NextBytes(bytes);
        return new Guid(bytes);
    }
}
