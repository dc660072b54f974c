using Quendrix.Model.Account;

namespace Quendrix.Model.Fixtures;

/// <summary>Two clubs side by side before their match.</summary>
public struct MatchPreviewData
{
    public Guid MatchID;
    public CompetitiveType MatchType;
    public DateTime Time;
    public MatchPreviewClubData HomeClub;
    public MatchPreviewClubData AwayClub;
}
