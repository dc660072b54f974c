using Quendrix.Engine.Layout;
using Quendrix.Game.Core;
using Quendrix.Game.Reports.Popup;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Popups;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Fixtures;
using Quendrix.Model.Reports;

namespace Quendrix.Game.Reports.Older;

/// <summary>The report of a match with the plans and ratings of both sides.</summary>
public sealed class MatchReportPopup : BasePopup
{
    private readonly Action? closed;

    /// <param name="reward">What the match brought the club; null when it brought nothing.</param>
    /// <param name="closed">Runs when the popup closes.</param>
    public MatchReportPopup(MatchData match, MatchReportData report, MatchReward? reward, Action? closed = null)
    {
        this.closed = closed;
        report.UserClubID = UserManager.Instance.ClubData!.ID;
        (string, Func<Element>)[] tabs =
        [
            ("overview", () => new MatchReportOverview(match, report, reward, isPlayed: true, isOwn: true)),
            ("highlights", () => new HilightsReportContent(report)),
            ("statistics", () => new StatisticsReportContent(report)),
            ("tactics", () => new TacticsReportContent(report)),
            ("ratings", () => new RatingsReportContent(report)),
        ];
        if (reward is { Fans: > 0 } && report.IsUserHomeTeam) tabs = [.. tabs, ("fans", () => new FanReportContent(report, reward))];
        Frame = new PopupFrame(Localize("report_title"), width: 1380, height: 1000)
        {
            Padding = default, Subtitle = Localize(match.LeagueType.ToString()),
            Body = [new TabPages([.. tabs.Select(static tab => (Localize(tab.Item1), tab.Item2))])],
            Head =
            [
                new TextButton(Localize("send_thanks"), () => UIManager.inst!.Show(new SendThanksPopup(Supporter.Of(report)))) { Weight = ButtonWeight.Glass },
            ],
        };
    }

    public override void Deactivate()
    {
        base.Deactivate();
        closed?.Invoke();
    }
}
