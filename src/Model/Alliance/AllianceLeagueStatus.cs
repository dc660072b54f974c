namespace Quendrix.Model.Alliance;

/// <summary>How far the alliance league of this week is.</summary>
public enum AllianceLeagueStatus
{
    None,
    PaticipationPeriod,
    DraftingSquadPeriod,
    SemiFinalMatchPeriod,
    FinalMatchPeriod,
}
