namespace Quendrix.Model.Fixtures;

public struct FixtureData
{
    /// <summary>The club's own matches, in the season and the alliance league.</summary>
    public List<MatchData> MyFixture;
    public List<MatchData> FriendFixture;

    /// <summary>All matches of the club's season league.</summary>
    public List<MatchData> LeagueFixture;
}
