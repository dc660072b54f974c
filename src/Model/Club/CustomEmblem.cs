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

    public int GetPrice(ClubEmblemData emblem) =>
        CustomEmblemPart.GetPrice(emblem.EmblemParts, Shape, Pattern, Symbol, SymbolColor, PrimaryColor, SecondaryColor);

    /// <summary>All parts of it can be had.</summary>
    public bool Has(ClubEmblemData emblem) =>
        CustomEmblemPart.AreAll(emblem.EmblemParts, Shape, Pattern, Symbol, SymbolColor, PrimaryColor, SecondaryColor);
}
