namespace Quendrix.Game.Training.Sponsors;

/// <summary>Somebody who pays for his name on the training ground.</summary>
/// <param name="Id">Also the end of the logo's name.</param>
internal sealed record Sponsor(string Id, string Name)
{
    private static readonly Sponsor[] All =
    [
        new("tea", "Harbour Tea"), new("coaches", "Bluebird Coaches"), new("lamps", "Marigold Lamps"), new("bakery", "Corner Bakery"),
        new("soap", "Lighthouse Soap"), new("umbrellas", "Northwind Umbrellas"),
    ];

    public string Logo => $"sponsor_{Id}";

    /// <summary>No two are the same.</summary>
    public static Sponsor[] UniqueRandomSponser(int count)
    {
        var drawn = All.ToArray();
        Random.Shared.Shuffle(drawn);
        return drawn[..count];
    }
}
