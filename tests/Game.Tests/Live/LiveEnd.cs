using Quendrix.Game.Live;
using Quendrix.Game.Reports.Popup;

namespace Quendrix.Game.Tests.Live;

internal static class LiveEnd
{
    public static bool HasMatchEnded(this TestGame game) => game.Shows<MatchWonPopup>() || game.Shows<MatchReportNewPopup>();

    /// <summary>Whichever side has won the match that was watched: a victory is celebrated before its report.</summary>
    public static void WaitForReport(this TestGame game)
    {
        game.WaitUntil(game.HasMatchEnded);
        if (game.Shows<MatchWonPopup>()) game.Press("Match report");
        game.WaitUntil(game.Shows<MatchReportNewPopup>);
    }
}
