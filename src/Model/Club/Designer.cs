namespace Quendrix.Model.Club;

/// <summary>Puts emblems and jerseys together by chance, in colours that go together and from parts that are on offer.</summary>
public sealed class Designer(Random random)
{
    /// <returns>A part for each <see cref="EmblemPartType"/>.</returns>
    public string[] DesignEmblem(CustomEmblem offer)
    {
        var strip = Pick(IdentityCatalogue.Strips, strip =>
            Has(offer.PrimaryColor, strip.Primary) && Has(offer.SecondaryColor, strip.Secondary) && Has(offer.SymbolColor, IdOf(strip)));
        return [Pick(offer.Shape), Pick(offer.Pattern), Pick(offer.Symbol), IdOf(strip), strip.Primary, strip.Secondary];
    }

    /// <returns>A part for each <see cref="JerseyPartType"/>.</returns>
    public string[] DesignJersey(CustomJersey offer)
    {
        var strip = Pick(IdentityCatalogue.Strips, strip => Has(offer.PrimaryColor, strip.Primary) && Has(offer.SecondaryColor, strip.Secondary));
        return [Pick(offer.Shape), Pick(offer.Pattern), strip.Primary, strip.Secondary];
    }

    private static string IdOf(Strip strip) => IdentityCatalogue.IdOf(IdentityCatalogue.SymbolColours, strip.Symbol);

    private static bool Has(IEnumerable<CustomPart> parts, string id) => parts.Any(part => part.ID == id && part.AvailableForRandom);

    private string Pick(IEnumerable<CustomPart> parts) =>
        Pick(parts, static part => part.AvailableForRandom && part.ID != IdentityCatalogue.NoSymbol).ID;

    private T Pick<T>(IEnumerable<T> items, Func<T, bool> suits)
    {
        var suitable = items.Where(suits).ToArray();
        return suitable[random.Next(suitable.Length)];
    }
}
