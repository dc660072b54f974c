namespace Quendrix.Model.Rewards;

/// <summary>A limited offer of items.</summary>
public sealed class SpecialPack
{
    public string ID { get; set; } = "";

    /// <summary>Tells also the event: "Weekends Pack 2", "Halloween 2019 Pack 1".</summary>
    public string Name { get; set; } = "";
    public SpecialPackType PackType { get; set; }
    public Dictionary<InAppItemType, int> PackItem { get; set; } = [];
    public List<string> Emblems { get; set; } = [];
    public List<string> Jerseys { get; set; } = [];
    public float Price { get; set; }
    public DateTime StartCampaignDate { get; set; }
    public int TotalCampaignDay { get; set; } = 1;

    /// <summary>How often one account may buy it.</summary>
    public int BuyLimit { get; set; }

    /// <summary>Price tier of the player's country, 1 to 3.</summary>
    public int CountryTier { get; set; }
    public bool Active { get; set; }
}
