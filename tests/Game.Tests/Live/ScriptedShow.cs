using Quendrix.Game.Core;
using Quendrix.Game.Live;
using Quendrix.Game.Ui.Pages;
using Quendrix.Model.Live;
using Quendrix.Model.Reports;
using Quendrix.Server.Tests.Model.Live;

namespace Quendrix.Game.Tests.Live;

/// <summary>Opens the live page with a match from a script. The manager's club is at home and bats first.</summary>
internal static class ScriptedShow
{
    public static void Watch(string[] first, string[] second, Action? ended = null)
    {
        var script = new ScriptedMatch(first, second, UserManager.Instance.ClubData);
        IPageMenu.Current!.OpenPage(Page.Live, subject: new MatchToWatch(script.Decode(), ReportOf(script)) { CanBeSkipped = true, Ended = ended });
    }

    private static MatchReportData ReportOf(ScriptedMatch script)
    {
        var played = script.Decode();
        for (var walk = new LiveMatch2DController(played); !walk.IsEnd;) walk.MoveToNextBall();
        return new MatchReportData
        {
            homeTeam = script.Home, awayTeam = script.Away, homeBatFirst = true, manOfMatch = played.ManOfTheMatch, UserClubID = script.Home.Club.ID,
            clubWinCoinToss = script.Away.Club.ID, homeStats = played.Stats.HomeStats, awayStats = played.Stats.AwayStats,
        };
    }
}
