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

    public static Guid NextId(this Random random)
    {
        var bytes = new byte[16];
        random.NextBytes(bytes);
        return new Guid(bytes);
    }
}
