namespace Quendrix.Model.Club;

/// <summary>The parts that the jersey editor offers, in its order.</summary>
public sealed class CustomJersey
{
    public List<CustomJerseyPart> Shape { get; set; } = [];
    public List<CustomJerseyPart> Pattern { get; set; } = [];
    public List<CustomJerseyPart> PrimaryColor { get; set; } = [];
    public List<CustomJerseyPart> SecondaryColor { get; set; } = [];

    public int GetPrice(ClubJerseyData jersey) =>
        CustomJerseyPart.GetPrice(jersey.JerseyParts, Shape, Pattern, PrimaryColor, SecondaryColor);

    /// <summary>All parts of it can be had.</summary>
    public bool Has(ClubJerseyData jersey) =>
        CustomJerseyPart.AreAll(jersey.JerseyParts, Shape, Pattern, PrimaryColor, SecondaryColor);
}
