using Newtonsoft.Json;

namespace Quendrix.Model.Club;

/// <summary>One jersey: the club's shirt, and the colours the club is drawn in.</summary>
public sealed class ClubJerseyData : ClubItemData
{
    public ClubJerseyData() => JerseyParts = EmptySlots<JerseyPartType>();

    public ClubJerseyData(ClubJerseyData other) : base(other)
    {
        JerseyParts = [.. other.JerseyParts];
        TeamPrimaryColor = other.TeamPrimaryColor;
        TeamSecondaryColer = other.TeamSecondaryColer;
    }

    /// <summary>One slot per <see cref="JerseyPartType"/>; empty for a ready-made jersey.</summary>
    [JsonProperty(Order = 1)]
    public string[] JerseyParts { get; set; }

    /// <summary>As #rrggbb.</summary>
    [JsonProperty(Order = 3)]
    public string TeamPrimaryColor { get; set; } = "";

    /// <summary>As #rrggbb.</summary>
    [JsonProperty(Order = 4)]
    public string TeamSecondaryColer { get; set; } = "";

    [JsonIgnore]
    public string Shape { get => this[JerseyPartType.Shape]; set => this[JerseyPartType.Shape] = value; }

    [JsonIgnore]
    public string Pattern { get => this[JerseyPartType.Pattern]; set => this[JerseyPartType.Pattern] = value; }

    [JsonIgnore]
    public string PrimaryColor { get => this[JerseyPartType.PrimaryColor]; set => this[JerseyPartType.PrimaryColor] = value; }

    [JsonIgnore]
    public string SecondaryColor
    {
        get => this[JerseyPartType.SecondaryColor];
        set => this[JerseyPartType.SecondaryColor] = value;
    }

    /// <summary>Both colours are so close to the grass that its players can hardly be seen on the field.</summary>
    [JsonIgnore]
    public bool BlendsIntoField => Grass.Resembles(PrimaryColor) && Grass.Resembles(SecondaryColor);

    protected override string[] Parts => JerseyParts;

    /// <summary>Empty where the record has no such slot.</summary>
    private string this[JerseyPartType part]
    {
        get => JerseyParts.ElementAtOrDefault((int)part) ?? "";
        set => JerseyParts[(int)part] = value;
    }
}
