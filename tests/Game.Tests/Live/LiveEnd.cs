using Quendrix.Game.Live;
using Quendrix.Game.Reports.Popup;

namespace Quendrix.Game.Tests.Live;

internal static class LiveEnd
{
    /// <summary>Whichever side has won the match that was watched: a victory is celebrated before its report.</summary>
    public static void WaitForReport(this TestGame game)
    {
        game.WaitUntil(() => game.Shows<MatchWonPopup>() || game.Shows<MatchReportNewPopup>());
        if (game.Shows<MatchWonPopup>()) game.Press("Match report");
        game.WaitUntil(game.Shows<MatchReportNewPopup>);
    }
}
