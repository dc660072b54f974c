namespace Quendrix.Model.Alliances;

/// <summary>How far the alliance league of this week is.</summary>
public enum AllianceLeagueStatus
{
    None,
    PaticipationPeriod,
    DraftingSquadPeriod,
    SemiFinalMatchPeriod,
    FinalMatchPeriod,
}
