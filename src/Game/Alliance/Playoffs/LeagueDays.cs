using Quendrix.Game.Core;
using Quendrix.Model.Alliance;
using Quendrix.Model.Fixtures;

namespace Quendrix.Game.Alliance.Playoffs;

/// <summary>On which days the league's week falls where the player lives: the server counts them by UTC.</summary>
internal static class LeagueDays
{
    private static AllianceLeagueManager League => AllianceLeagueManager.Instance;

    private static DateTime Monday => Weeks.GetMonday(DataManager.Instance.ServerTime);

    private static DateTime Draw => Monday.AddDays(2);

    private static DateTime SemifinalDay => Monday.AddDays(5);

    private static DateTime FinalDay => Monday.AddDays(6);

    /// <summary>One day, two, or from one to another.</summary>
    public static string Of(AllianceLeagueStatus period)
    {
        var (start, end) = period switch
        {
            AllianceLeagueStatus.PaticipationPeriod => (Monday, Draw.AddTicks(-1)),
            AllianceLeagueStatus.DraftingSquadPeriod => (Draw, SemifinalDay.AddTicks(-1)),
            AllianceLeagueStatus.SemiFinalMatchPeriod => FindMatches(SemifinalDay),
            _ => FindMatches(FinalDay),
        };
        return (TimeFormat.ToLocal(end).Date - TimeFormat.ToLocal(start).Date).Days switch
        {
            0 => Name(start),
            1 => Localize("al_two_days", Name(start), Name(end)),
            _ => Localize("al_some_days", Name(start), Name(end)),
        };
    }

    public static string TellDraw() => Localize("al_draw_follows", Name(Draw));

    public static string TellFinalists() => Localize("waiting_match", Name(FinalDay), TimeFormat.ToLocal(FinalDay).FormatToTimeLocale());

    public static string TellNextLeague() => Localize("al_next_league", Name(Monday.AddDays(7)));

    public static string TellSettled() => Localize("al_squad_settled", Name(FindMatches(FinalDay).Last));

    private static string Name(DateTime time) => TimeFormat.GetWeekday(TimeFormat.ToLocal(time));

    /// <summary>The first and the last that the alliance plays on a day; while nobody knows, of all that are played.</summary>
    private static (DateTime First, DateTime Last) FindMatches(DateTime day)
    {
        var own = League.FindOwnTimes().Where(time => time.Date == day).Order().ToList();
        if (own.Count > 0) return (own[0], own[^1]);
        var settings = DataManager.Instance.AllianceConfigHelper;
        return (day.AddHours(settings.GetDefaultMorningMatchStart()),
            day.AddHours(settings.GetDefaultEveningMatchStart()).AddMinutes((settings.GetDefaultTeamMatch() - 1) * settings.GetDefaultMatchSlot()));
    }
}
