using Newtonsoft.Json;

namespace Quendrix.Model.Club;

/// <summary>The parts that the jersey editor offers, in its order.</summary>
public sealed class CustomJersey
{
    public List<CustomJerseyPart> Shape { get; set; } = [];
    public List<CustomJerseyPart> Pattern { get; set; } = [];
    public List<CustomJerseyPart> PrimaryColor { get; set; } = [];
    public List<CustomJerseyPart> SecondaryColor { get; set; } = [];

    /// <summary>The lists in the order of <see cref="JerseyPartType"/>.</summary>
    [JsonIgnore]
    public IReadOnlyList<CustomPart>[] Slots => [Shape, Pattern, PrimaryColor, SecondaryColor];

    public int GetPrice(ClubJerseyData jersey) => CustomPart.GetPrice(jersey.JerseyParts, Slots);

    /// <summary>All parts of it can be had.</summary>
    public bool Has(ClubJerseyData jersey) => CustomPart.AreAll(jersey.JerseyParts, Slots);
}
