namespace Quendrix.Model.Alliance.League;

/// <summary>The days of the league's week, from Sunday 0, and its period. Periods end as their last day begins.</summary>
public readonly struct AllianceLeagueStatusContainer(IReadOnlyDictionary<string, int> leagueStatus)
{
    public int GetStartParticipation => leagueStatus.GetValueOrDefault("StartParticipation");
    public int GetEndParticipation => leagueStatus.GetValueOrDefault("EndParticipation");
    public int GetStartDraftingSquad => leagueStatus.GetValueOrDefault("StartDraftingSquad");
    public int GetEndDraftingSquad => leagueStatus.GetValueOrDefault("EndDraftingSquad");
    public int GetSemiFianlMatch => leagueStatus.GetValueOrDefault("SemiFianlMatch");
    public int GetFinalMatch => leagueStatus.GetValueOrDefault("FinalMatch");
    public int GetStartLeagueDay => leagueStatus.GetValueOrDefault("StartLeagueDay");
    public int GetEndLeagueDay => leagueStatus.GetValueOrDefault("EndLeagueDay");
    public AllianceLeagueStatus GetCurrentPeriod => (AllianceLeagueStatus)leagueStatus.GetValueOrDefault("CurrentPeriod");

    /// <summary>The next midnight at which a weekday begins; that of today, when it is today.</summary>
    public static DateTime GetComingDate(int weekday, DateTime now) => now.Date.AddDays((weekday + 7 - (int)now.DayOfWeek) % 7);
}
