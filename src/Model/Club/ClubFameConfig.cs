using Range = Quendrix.Model.Configuration.Range;

namespace Quendrix.Model.Club;

/// <summary>What earns fame, and the titles that fame earns.</summary>
public sealed class ClubFameConfig
{
    public int NumberPlayerForCalculateClubFame { get; set; }
    public int FameAddForManagerLogin { get; set; }
    public int FameAddForManagerWatchLiveMatch { get; set; }
    public int FameAddForClubWin { get; set; }
    public int FameAddForChanpionOfLeague { get; set; }
    public int FameAddForWorldwidePlayerSold { get; set; }
    public int FameAddForWorldwidePlayerRetired { get; set; }
    public int FameAddForSuperstarPlayerSold { get; set; }
    public int FameAddForSuperstarPlayerRetired { get; set; }

    /// <summary>Tier of a club to the fame it takes. Where ranges overlap, the first counts.</summary>
    public OrderedDictionary<string, Range> ClubTier { get; set; } = [];
    public Dictionary<string, int> SquadFame { get; set; } = [];

    /// <summary>Title of a player to the fame it takes. Where ranges overlap, the first counts.</summary>
    public OrderedDictionary<string, Range> PlayerFameRange { get; set; } = [];

    public string? GetClubTier(long clubFame) => FirstHolding(ClubTier, clubFame);

    public string? GetPlayerFameTitle(int playerFame) => FirstHolding(PlayerFameRange, playerFame);

    private static string? FirstHolding(OrderedDictionary<string, Range> ranges, long fame) =>
        ranges.FirstOrDefault(range => range.Value.Holds(fame)).Key;
}
