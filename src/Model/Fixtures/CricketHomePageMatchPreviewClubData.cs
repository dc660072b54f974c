using Quendrix.Model.Account;
using Quendrix.Model.Club;

namespace Quendrix.Model.Fixtures;

/// <summary>One side of the next match on the home page.</summary>
public sealed class CricketHomePageMatchPreviewClubData
{
    public Guid ClubID { get; set; }
    public string ClubName { get; set; } = "";
    public ClubEmblemData? EmblemData { get; set; }

    /// <summary>The squad's quality.</summary>
    public float ClubCA { get; set; }
    public float ClubPercentCA { get; set; }
    public int ClubStar { get; set; }

    /// <summary>Recent results.</summary>
    public List<MatchResult> MatchHistories { get; set; } = [];
    public long ClubFame { get; set; }
    public long WorldRanking { get; set; }

    public ClubInfoData GetClubInfoData() => new() { ID = ClubID, Name = ClubName, EmblemData = EmblemData };
}
