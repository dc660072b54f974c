namespace Quendrix.Model.Containers;

/// <summary>Draws things of which some are likelier than others.</summary>
public static class WeightedRandomizer
{
    public static WeightedRandomizer<T> From<T>(Dictionary<T, int> weights) where T : notnull => new(weights);
}
