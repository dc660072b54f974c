using Newtonsoft.Json;

namespace Quendrix.Model.Club;

/// <summary>The parts that the emblem editor offers, in its order.</summary>
public sealed class CustomEmblem
{
    public List<CustomEmblemPart> Shape { get; set; } = [];
    public List<CustomEmblemPart> Pattern { get; set; } = [];
    public List<CustomEmblemPart> Symbol { get; set; } = [];
    public List<CustomEmblemPart> SymbolColor { get; set; } = [];
    public List<CustomEmblemPart> PrimaryColor { get; set; } = [];
    public List<CustomEmblemPart> SecondaryColor { get; set; } = [];

    /// <summary>The lists in the order of <see cref="EmblemPartType"/>.</summary>
    [JsonIgnore]
    public IReadOnlyList<CustomPart>[] Slots => [Shape, Pattern, Symbol, SymbolColor, PrimaryColor, SecondaryColor];

    public int GetPrice(ClubEmblemData emblem) => CustomPart.GetPrice(emblem.EmblemParts, Slots);

    /// <summary>All parts of it can be had.</summary>
    public bool Has(ClubEmblemData emblem) => CustomPart.AreAll(emblem.EmblemParts, Slots);
}
