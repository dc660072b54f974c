namespace Quendrix.Model.Containers;

/// <param name="weights">Of ten in all, something with 3 comes in three of ten cases.</param>
public sealed class WeightedRandomizer<T>(Dictionary<T, int> weights) where T : notnull
{
    /// <summary>The lightest first.</summary>
    public static List<KeyValuePair<T, int>> Sort(Dictionary<T, int> weights) => [.. weights.OrderBy(static pair => pair.Value)];

    public T TakeOne(Random random)
    {
        var sorted = Sort(weights);
        var roll = random.Next(sorted.Sum(static pair => pair.Value));
        foreach (var (item, weight) in sorted)
        {
            if (roll < weight) return item;
            roll -= weight;
        }
        return sorted[^1].Key;
    }
}
