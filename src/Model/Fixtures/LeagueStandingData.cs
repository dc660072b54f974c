namespace Quendrix.Model.Fixtures;

/// <summary>The table of a league, in its order.</summary>
public sealed class LeagueStandingData
{
    public List<LeagueStadingEntry> ClubDetail { get; set; } = [];
}
