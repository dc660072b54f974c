using Quendrix.Model.Club;
using Quendrix.Model.Fixtures;
using Quendrix.Model.Squad;

namespace Quendrix.Model.Social;

/// <summary>What everybody may know of a club, to put it beside another one.</summary>
public sealed class ClubCompareData
{
    public ClubJerseyData? ActiveJersey { get; set; }
    public ClubEmblemData? ActiveEmblem { get; set; }
    public string ClubName { get; set; } = "";

    /// <summary>The average ability of the players who play.</summary>
    public float CAScore { get; set; }
    public DateTime FoundedDate { get; set; }

    /// <summary>The manager who looks has asked this club to be friends, and has no answer yet.</summary>
    public bool RequstingFriend { get; set; }

    /// <summary>Place on the shelf (1 top, 2 right, 3 left) to achievement.</summary>
    public Dictionary<int, int> ActiveAchievementSticker { get; set; } = [];
    public int LeagueLevel { get; set; }
    public int ManagerLevel { get; set; }
    public string ManagerName { get; set; } = "";

    /// <summary>The manager's country.</summary>
    public string? Nationality { get; set; }
    public string Location { get; set; } = "";

    /// <summary>Counted in thousands, as the team's value is.</summary>
    public decimal Cash { get; set; }
    public string Stadium { get; set; } = "";
    public int StadiumCapacity { get; set; }
    public string FanClub { get; set; } = "";
    public float AverageAge { get; set; }
    public decimal TeamValue { get; set; }

    /// <summary>The last results, the newest last.</summary>
    public List<MatchResult> Form { get; set; } = [];

    /// <summary>In the league; 0 for none.</summary>
    public int CurrentPosition { get; set; }

    /// <summary>At the end of the last season; 0 for none.</summary>
    public int LastPosition { get; set; }
    public SquadData Squad { get; set; } = new();
    public long ClubFame { get; set; }
    public long WorldRanking { get; set; }

    /// <summary>The manager's id at Facebook, if he has connected his club.</summary>
    public string FBID { get; set; } = "";
    public int OrangeTrophyReward { get; set; }
    public int PurpleTrophyReward { get; set; }
    public List<Trophy> Trophies { get; set; } = [];

    /// <summary>Empty without an alliance.</summary>
    public string AllianceName { get; set; } = "";
    public string Channel { get; set; } = "";
}
