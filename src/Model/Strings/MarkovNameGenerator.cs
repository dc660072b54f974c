namespace Quendrix.Model.Strings;

/// <summary>New names that sound like known ones: each letter follows the last few as it does there.</summary>
public sealed class MarkovNameGenerator
{
    /// <summary>After so many tries there is hardly a new one left.</summary>
    private const int MostTries = 1000;

    private readonly Dictionary<string, List<char>> chains = [];
    private readonly List<string> samples;
    private readonly HashSet<string> used = [];
    private readonly Random random;
    private readonly int order;
    private readonly int minLength;

    /// <param name="sampleNames">Each may be several, with commas between them.</param>
    /// <param name="order">So many letters decide on the next one.</param>
    public MarkovNameGenerator(IEnumerable<string> sampleNames, int order, int minLength, Random? random = null)
    {
        (this.order, this.minLength, this.random) = (Math.Max(1, order), Math.Max(1, minLength), random ?? new Random());
        samples =
        [
            .. sampleNames.SelectMany(static names => names.Split(',', StringSplitOptions.TrimEntries)).Select(static name => name.ToUpperInvariant())
                .Where(name => name.Length > this.order),
        ];
        foreach (var sample in samples)
            for (var i = 0; i < sample.Length - this.order; i++)
            {
                var token = sample.Substring(i, this.order);
                if (!chains.TryGetValue(token, out var followers)) chains[token] = followers = [];
                followers.Add(sample[i + this.order]);
            }
    }

    /// <summary>One that wasn't given out yet.</summary>
    /// <exception cref="InvalidOperationException">The samples give no more.</exception>
    public string NextName()
    {
        for (var tries = 0; samples.Count > 0 && tries < MostTries; tries++)
            if (Make(samples[random.Next(samples.Count)]) is var name && name.Length >= minLength && used.Add(name)) return name;
        throw new InvalidOperationException("There are no more names like these.");
    }

    /// <summary>Names may come again.</summary>
    public void Reset() => used.Clear();

    private string Make(string sample)
    {
        var name = sample.Substring(random.Next(sample.Length - order), order);
        while (name.Length < sample.Length && chains.TryGetValue(name[^order..], out var followers)) name += followers[random.Next(followers.Count)];
        return string.Join(' ', name.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(static word => word[..1] + word[1..].ToLowerInvariant()));
    }
}
