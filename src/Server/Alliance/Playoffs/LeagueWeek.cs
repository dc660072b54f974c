using Quendrix.Model.Alliance;
using Quendrix.Model.Fixtures;
using static Quendrix.Server.Balance.AllianceRules;

namespace Quendrix.Server.Alliance.Playoffs;

/// <summary>
/// A week of the alliance league: two days to sign up, three for the squad, one for the semi-finals and one for the final.
/// </summary>
internal readonly record struct LeagueWeek(DateTime Monday)
{
    public DateTime Draw => Monday.AddDays(2);

    public DateTime SemifinalDay => Monday.AddDays(5);

    public DateTime FinalDay => Monday.AddDays(6);

    /// <summary>The last match is over.</summary>
    public DateTime Ceremony => FinalDay + Evening + (Teams - 1) * MatchSlot + MatchLength;

    private DateTime End => Monday.AddDays(7);

    public static LeagueWeek Of(DateTime time) => new(Weeks.GetMonday(time));

    /// <summary>The next moment after this one at which something happens.</summary>
    public static DateTime GetNext(DateTime time) => Of(time) is var week ? week.GetMoments().First(moment => moment > time) : default;

    public AllianceLeagueStatus GetPeriod(DateTime time) =>
        time < Draw ? AllianceLeagueStatus.PaticipationPeriod
        : time < SemifinalDay ? AllianceLeagueStatus.DraftingSquadPeriod
        : time < FinalDay ? AllianceLeagueStatus.SemiFinalMatchPeriod
        : AllianceLeagueStatus.FinalMatchPeriod;

    /// <summary>As games want to know it.</summary>
    public Dictionary<string, int> Describe(AllianceLeagueStatus period) => new()
    {
        ["StartParticipation"] = (int)Monday.DayOfWeek,
        ["EndParticipation"] = (int)Draw.DayOfWeek,
        ["StartDraftingSquad"] = (int)Draw.DayOfWeek,
        ["EndDraftingSquad"] = (int)SemifinalDay.DayOfWeek,
        ["SemiFianlMatch"] = (int)SemifinalDay.DayOfWeek,
        ["FinalMatch"] = (int)FinalDay.DayOfWeek,
        ["StartLeagueDay"] = (int)SemifinalDay.DayOfWeek,
        ["EndLeagueDay"] = (int)End.DayOfWeek,
        ["CurrentPeriod"] = (int)period,
    };

    private IEnumerable<DateTime> GetMoments() =>
        [Monday, Draw, SemifinalDay, .. GetStarts(SemifinalDay), FinalDay, .. GetStarts(FinalDay), Ceremony, End];

    private static IEnumerable<DateTime> GetStarts(DateTime day) =>
        new[] { Morning, Evening }.SelectMany(start => Enumerable.Range(0, Teams).Select(match => day + start + match * MatchSlot));
}
