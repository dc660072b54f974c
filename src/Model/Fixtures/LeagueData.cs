namespace Quendrix.Model.Fixtures;

/// <summary>The clubs that play in one league.</summary>
public sealed class LeagueData
{
    public string ID { get; set; } = "";
    public List<ClubLeagueData> Clubs { get; set; } = [];
}
