using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Reports.Popup;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Reports;

namespace Quendrix.Game.Reports.Older;

/// <summary>Who came to a match at home, and whom they cheered.</summary>
internal sealed class FanReportContent : Row
{
    public FanReportContent(MatchReportData report, MatchReward reward) : base(vertical: Align.Stretch)
    {
        Supporter[] supporters = [Supporter.Of(reward.Fans, report.homeTeam.Club.StadiumCapacity), .. Supporter.Of(report)];
        var lead = LeadOf(supporters);
        Children =
        [
            new MatchStadium(report.homeTeam.Club, reward) { Width = 0, Grow = 3 },
            new Column(14, new Insets(0, 48, 40, 0))
            {
                Width = 0, Grow = 2,
                Children =
                [
                    new Label
                    {
                        Text = Localize(lead < 0 ? "support_for_away" : "support_for_home", Math.Abs(lead)), Style = Lettering.Title,
                        SmallestSize = Lettering.Smallest,
                    },
                    .. supporters.Where(static supporter => supporter.IsHome).Select(static supporter => new SupporterReportNode(supporter)),
                    new Label { Text = report.awayTeam.Club.Name, Style = Lettering.Note },
                    .. supporters.Where(static supporter => !supporter.IsHome).Select(static supporter => new SupporterReportNode(supporter)),
                ],
            },
        ];
    }

    /// <summary>By how many percent the hosts had more support; below zero when the guests had.</summary>
    internal static int LeadOf(IEnumerable<Supporter> supporters) =>
        supporters.Sum(static supporter => supporter.IsHome ? supporter.Percent : -supporter.Percent);
}
