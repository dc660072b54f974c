using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Engine.Widgets;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Players;
using Quendrix.Model.Reports;

namespace Quendrix.Game.Reports.Popup;

/// <summary>How each player did: a card for every batter and every bowler of one side, and a way to the other side.</summary>
internal sealed class MatchReportPerformance : Column
{
    private readonly MatchReportData report;
    private readonly Column cards = new(16, align: Align.Center) { Grow = 1 };

    public MatchReportPerformance(MatchReportData report) : base(12, new Insets(28, 16))
    {
        this.report = report;
        Children = [new Tabs(report.PlayerTeam.Club.Name, report.OpponentTeam.Club.Name) { Height = 56, Radius = 16, Changed = { Show } }, cards];
        Show(0);
    }

    private void Show(int side)
    {
        var (team, stats) = side == 0 ? (report.PlayerTeam, report.PlayerStats) : (report.OpponentTeam, report.OpponentStats);
        cards.DestroyChildren();
        AddRow("batting", team.Squad.Batters, isBowler: false);
        AddRow("bowling", team.Squad.Bolwers.Distinct(), isBowler: true);

        void AddRow(string title, IEnumerable<Guid> players, bool isBowler)
        {
            var row = new Row(14);
            foreach (var player in players.Select(team.Squad.GetPlayerData).OfType<PlayerData>())
                row.Add(new ReportPerformanceNode(report, team, stats, player, isBowler));
            cards.Add(new Label { Text = Localize(title), Style = Lettering.Small });
            cards.Add(new ScrollView { Height = ReportPerformanceNode.CardHeight, Horizontal = true, Vertical = false, ShowsShadows = true, Content = row });
        }
    }
}
