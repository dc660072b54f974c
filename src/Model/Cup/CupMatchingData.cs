using Quendrix.Model.Club;
using Quendrix.Model.Fixtures;

namespace Quendrix.Model.Cup;

/// <summary>Whom the club has drawn.</summary>
public sealed class CupMatchingData
{
    public ClubEmblemData? OpponentEmblem { get; set; }

    /// <summary>The opponent is the away club.</summary>
    public MatchData MatchInfo { get; set; }

    /// <summary>How strong the club is, in percent.</summary>
    public float PlayerCA { get; set; }
    public float OpponentCA { get; set; }
}
