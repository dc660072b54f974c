namespace Quendrix.Model.Club;

/// <summary>
/// Dresses clubs that nobody designed. What one tailor makes is told apart at a glance: nothing comes twice before all has come
/// once.
/// </summary>
public sealed class Tailor(Random random)
{
    /// <summary>What clubs show whose name isn't a symbol itself, by the last word of the name.</summary>
    private static readonly Dictionary<string, string> Symbols = new()
    {
        ["Banyans"] = "tree", ["Bellringers"] = "bell", ["Clockmakers"] = "clockwork", ["Cobblers"] = "boot",
        ["Drummers"] = "drum", ["Ferrymen"] = "ship", ["Harbourmen"] = "anchor", ["Millers"] = "windmill",
        ["Mongooses"] = "snake", ["Monsoons"] = "storm", ["Otters"] = "wave", ["Pathfinders"] = "star",
        ["Ramparts"] = "tower", ["Stonecutters"] = "hammers", ["Tidesmen"] = "wave", ["Wayfarers"] = "compass",
        ["Weavers"] = "cotton",
    };

    private readonly Queue<Strip> strips = Shuffle(IdentityCatalogue.Strips, random);
    private readonly Queue<string> shapes = Shuffle(IdentityCatalogue.EmblemShapes, random);
    private readonly Queue<string> emblemPatterns = Shuffle(IdentityCatalogue.EmblemPatterns, random);
    private readonly Queue<string> symbols = Shuffle(IdentityCatalogue.EmblemSymbols, random);
    private readonly Queue<string> cuts = Shuffle(IdentityCatalogue.JerseyShapes, random);
    private readonly Queue<string> jerseyPatterns = Shuffle(IdentityCatalogue.JerseyPatterns, random);

    public (ClubEmblemData Emblem, ClubJerseyData Jersey) Dress(string clubName)
    {
        var strip = Next(strips);
        return (MakeEmblem(strip, SymbolOf(clubName) ?? Next(symbols)), MakeJersey(strip));
    }

    private ClubEmblemData MakeEmblem(Strip strip, string symbol)
    {
        var emblem = new ClubEmblemData
        {
            Name = "Founders' Emblem",
            Shape = IdentityCatalogue.IdOf(IdentityCatalogue.EmblemShapes, Next(shapes)),
            Pattern = IdentityCatalogue.IdOf(IdentityCatalogue.EmblemPatterns, Next(emblemPatterns)),
            Symbol = IdentityCatalogue.IdOf(IdentityCatalogue.EmblemSymbols, symbol),
            SymbolColour = IdentityCatalogue.IdOf(IdentityCatalogue.SymbolColours, strip.Symbol),
            PrimaryColor = strip.Primary,
            SecondaryColor = strip.Secondary,
            Owned = 1,
        };
        emblem.ID = string.Concat(emblem.EmblemParts);
        return emblem;
    }

    private ClubJerseyData MakeJersey(Strip strip)
    {
        var jersey = new ClubJerseyData
        {
            Name = "Founders' Jersey",
            Shape = IdentityCatalogue.IdOf(IdentityCatalogue.JerseyShapes, Next(cuts)),
            Pattern = IdentityCatalogue.IdOf(IdentityCatalogue.JerseyPatterns, Next(jerseyPatterns)),
            PrimaryColor = strip.Primary,
            SecondaryColor = strip.Secondary,
            TeamPrimaryColor = strip.Primary,
            TeamSecondaryColer = strip.Secondary,
            Owned = 1,
        };
        jersey.ID = string.Concat(jersey.JerseyParts);
        return jersey;
    }

    /// <summary>The heron of "Galle Herons"; null when the name says nothing.</summary>
    private static string? SymbolOf(string clubName)
    {
        var nickname = clubName[(clubName.LastIndexOf(' ') + 1)..];
        return Symbols.GetValueOrDefault(nickname)
            ?? Array.Find(IdentityCatalogue.EmblemSymbols, symbol => $"{symbol}s" == nickname.ToLowerInvariant());
    }

    private static T Next<T>(Queue<T> from)
    {
        var next = from.Dequeue();
        from.Enqueue(next);
        return next;
    }

    private static Queue<T> Shuffle<T>(T[] items, Random random)
    {
        T[] shuffled = [.. items];
        random.Shuffle(shuffled);
        return new Queue<T>(shuffled);
    }
}
