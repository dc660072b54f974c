using Quendrix.Engine.Text;
using Quendrix.Model.Reports;
using static Quendrix.Model.Live.MatchRecordEvent;

namespace Quendrix.Game.Reports.Scorecard;

/// <summary>
/// How a batsman got out, as scorecards say it: "c P FOX b D SILVA". For rich labels: whoever got the wicket is told by blue
/// letters, who helped by red ones.
/// </summary>
public static class DismissalTexts
{
    public static string Of(IMatchReportDataProvider match, Event dismissal, Guid outMaker, Guid bowler)
    {
        var (catcher, thrower) = (NameOf(outMaker), NameOf(bowler));
        return dismissal switch
        {
            Event.BATSMAN_OUT_STUMPED => Localize("out_stumped", catcher, thrower),
            Event.BATSMAN_OUT_RUN => Localize("out_run", catcher),
            Event.BATSMAN_OUT_CAUGHT when outMaker == bowler => Localize("out_caught_and_bowled", thrower),
            Event.BATSMAN_OUT_CAUGHT => Localize("out_caught", catcher, thrower),
            Event.BATSMAN_OUT_BOWL => Localize("out_bowled", thrower),
            Event.BATSMAN_OUT_LBW => Localize("out_lbw", thrower),
            _ => Localize("scoreboard_not_out"),
        };

        string NameOf(Guid player) => Markup.Escape(match.GetNameFromID(player));
    }
}
