using Quendrix.Model.Accounts;

namespace Quendrix.Model.Matches;

/// <summary>Two clubs side by side before their match.</summary>
public struct MatchPreviewData
{
    public Guid MatchID;
    public CompetitiveType MatchType;
    public DateTime Time;
    public MatchPreviewClubData HomeClub;
    public MatchPreviewClubData AwayClub;
}
