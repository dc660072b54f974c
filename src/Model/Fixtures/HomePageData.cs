using Quendrix.Model.Account;

namespace Quendrix.Model.Fixtures;

/// <summary>The next match, as the home page shows it.</summary>
public sealed class HomePageData
{
    public Guid MatchID { get; set; }
    public CompetitiveType MatchType { get; set; }

    /// <summary>The start, in UTC.</summary>
    public DateTime Time { get; set; }

    /// <summary>The manager's club in its league.</summary>
    public int CurrentPosition { get; set; }
    public CricketHomePageMatchPreviewClubData HomeClub { get; set; } = new();
    public CricketHomePageMatchPreviewClubData AwayClub { get; set; } = new();

    /// <summary>The ground of the home club.</summary>
    public string StadiumName { get; set; } = "";

    /// <summary>What a schedule knows of a match: nothing of the squads, nor of the table.</summary>
    public static HomePageData Of(MatchData match) => new()
    {
        MatchID = match.ID, MatchType = match.LeagueType, Time = match.Time, HomeClub = SideOf(match.HomeClub), AwayClub = SideOf(match.AwayClub),
    };

    private static CricketHomePageMatchPreviewClubData SideOf(ClubInfoData club) =>
        new() { ClubID = club.ID, ClubName = club.Name ?? "", EmblemData = club.EmblemData };
}
