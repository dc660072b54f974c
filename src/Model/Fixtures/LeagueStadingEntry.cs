using Quendrix.Model.Club;

namespace Quendrix.Model.Fixtures;

/// <summary>One club's row of the league table.</summary>
public sealed class LeagueStadingEntry
{
    public Guid ClubID { get; set; }
    public ClubEmblemData? EmblemData { get; set; }
    public string ClubName { get; set; } = "";
    public int MatchPlayed { get; set; }
    public int Won { get; set; }
    public int Tied { get; set; }
    public int Lost { get; set; }
    public float NetRunRate { get; set; }
    public int Points { get; set; }

    /// <summary>Recent results, oldest first.</summary>
    public List<MatchResult> Form { get; set; } = [];

    /// <summary>From 1.</summary>
    public int CurrentPosition { get; set; }

    /// <summary>Negative moved up, positive moved down.</summary>
    public int PositionChange { get; set; }
}
