using Newtonsoft.Json;

namespace Quendrix.Model.Club;

/// <summary>One emblem: the club's badge.</summary>
public sealed class ClubEmblemData : ClubItemData
{
    public ClubEmblemData() => EmblemParts = EmptySlots<EmblemPartType>();

    public ClubEmblemData(ClubEmblemData other) : base(other) => EmblemParts = [.. other.EmblemParts];

    /// <summary>One slot per <see cref="EmblemPartType"/>; empty for a ready-made emblem.</summary>
    [JsonProperty(Order = 1)]
    public string[] EmblemParts { get; set; }

    [JsonIgnore]
    public string Shape { get => this[EmblemPartType.Shape]; set => this[EmblemPartType.Shape] = value; }

    [JsonIgnore]
    public string Pattern { get => this[EmblemPartType.Pattern]; set => this[EmblemPartType.Pattern] = value; }

    [JsonIgnore]
    public string Symbol { get => this[EmblemPartType.Symbol]; set => this[EmblemPartType.Symbol] = value; }

    [JsonIgnore]
    public string SymbolColour { get => this[EmblemPartType.SymbolColour]; set => this[EmblemPartType.SymbolColour] = value; }

    [JsonIgnore]
    public string PrimaryColor { get => this[EmblemPartType.PrimaryColor]; set => this[EmblemPartType.PrimaryColor] = value; }

    [JsonIgnore]
    public string SecondaryColor
    {
        get => this[EmblemPartType.SecondaryColor];
        set => this[EmblemPartType.SecondaryColor] = value;
    }

    protected override string[] Parts => EmblemParts;

    /// <summary>Empty where the record has no such slot.</summary>
    private string this[EmblemPartType part]
    {
        get => EmblemParts.ElementAtOrDefault((int)part) ?? "";
        set => EmblemParts[(int)part] = value;
    }

    public bool IsSimilarData(ClubEmblemData other) =>
        ID == other.ID && Name == other.Name && EmblemParts.SequenceEqual(other.EmblemParts) && TokenPrice == other.TokenPrice &&
        IsPremium == other.IsPremium && Owned == other.Owned && FameToUnlock == other.FameToUnlock;
}
