using Quendrix.Model.Club;
using Quendrix.Model.Players;

namespace Quendrix.Model.Fixtures;

/// <summary>One club before its match: squad, form and best players.</summary>
public struct MatchPreviewClubData
{
    public Guid ClubID;
    public string ClubName;

    /// <summary>For which it plays, with players whom others have lent; null in the club's own matches.</summary>
    public string? AllianceName;
    public ClubEmblemData? EmblemData;
    public ClubJerseyData? JerseyData;

    /// <summary>Names of positions.</summary>
    public List<string> FormationRegular;

    /// <summary>Names of positions.</summary>
    public List<string> FormationPowerplay;

    /// <summary>The squad's quality.</summary>
    public float ClubCA;

    /// <summary>Net run rate.</summary>
    public float ClubNetRR;
    public float AverageCAFromBatsmans;
    public float AverageCAFromFielders;

    /// <summary>Code of the country.</summary>
    public string Nationality;
    public int ManagerLevel;
    public string ManagerName;
    public string ManagerFacebookID;
    public float BestBowlerStrikeRate;
    public float TopPlayerRating;
    public PlayerData? BestQualityPlayer;
    public PlayerData? BestQualityBatsman;
    public PlayerData? TopRatedPlayer;

    /// <summary>Recent results.</summary>
    public List<MatchResult> MatchHistories;
    public long ClubFame;
    public long WorldRanking;
}
