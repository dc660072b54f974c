namespace Quendrix.Model.Club;

/// <summary>Jerseys and emblems that wait to be claimed, by gift. <see cref="ClubItemData.Owned"/> is how many wait.</summary>
public sealed class GiftItemData
{
    public Dictionary<Guid, ClubJerseyData> JerseyGift { get; set; } = [];
    public Dictionary<Guid, ClubEmblemData> EmblemGift { get; set; } = [];
}
