using Quendrix.Engine.Layout;
using Quendrix.Engine.Nodes;
using Quendrix.Engine.Text;
using Quendrix.Engine.Widgets;
using Quendrix.Game.Ui.Scrolling;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Players;
using Quendrix.Model.Reports;

namespace Quendrix.Game.Reports.Popup;

/// <summary>
/// How each player did: a card for every batter and every bowler of one side, and a way to the other side. The batters stand in a
/// line, and so do the bowlers; where there is room below, the lines are broken and show everybody.
/// </summary>
internal sealed class MatchReportPerformance : Column, IEachFrame
{
    /// <summary>Enough for a third line of cards.</summary>
    private const float HighRoom = 1100;
    private const float Gap = 14;

    /// <summary>The bar stands beside the cards, on the edge of the popup.</summary>
    private const float BarRoom = 20;
    private const float TurnSeconds = 0.3f;

    private readonly MatchReportData report;
    private readonly Element room = new() { Grow = 1 };
    private int side;
    private bool isHigh;

    public MatchReportPerformance(MatchReportData report) : base(8, new Insets(28, 12, 28, 8))
    {
        this.report = report;
        Children = [new Tabs(report.PlayerTeam.Club.Name, report.OpponentTeam.Club.Name) { Height = 56, Radius = 16, Changed = { Turn } }, room];
        Show(0);
    }

    public void EachFrame(float seconds)
    {
        if (isHigh == ActualSize.Y >= HighRoom) return;
        isHigh = !isHigh;
        Show(side);
    }

    /// <summary>The cards close, and open with the other side's.</summary>
    private void Turn(int side) => Animate(TurnSeconds, Close, property: nameof(Turn), end: () =>
    {
        Show(side);
        Animate(TurnSeconds, progress => Close(1 - progress), property: nameof(Turn));
    });

    private void Close(float closed)
    {
        foreach (var cards in room.All<Shutter>()) cards.Closed = closed;
    }

    private void Show(int side)
    {
        this.side = side;
        var team = side == 0 ? report.PlayerTeam : report.OpponentTeam;
        Element[] groups =
        [
            Title("batting"), Arranged(Cards(team, team.Squad.Batters, isBowler: false)),
            Title("bowling"), Arranged(Cards(team, team.Squad.Bolwers.Distinct(), isBowler: true)),
        ];
        room.DestroyChildren();
        if (isHigh)
            room.Add(new ScrollView
            {
                Place = Place.Inside(new Insets(0, 0, -BarRoom, 0)), FadesEdges = true,
                Content = new Column(16, new Insets(0, 0, BarRoom, 0)) { Children = groups },
            });
        else room.Add(new Column(8, align: Align.Center) { Place = Place.Fill, Children = groups });
    }

    private IEnumerable<Element> Cards(TeamData team, IEnumerable<Guid> players, bool isBowler)
    {
        var stats = side == 0 ? report.PlayerStats : report.OpponentStats;
        return players.Select(team.Squad.GetPlayerData).OfType<PlayerData>().Select(player => new ReportPerformanceNode(report, team, stats, player, isBowler));
    }

    private Shutter Arranged(IEnumerable<Element> cards) => new()
    {
        Children =
        [
            isHigh
                ? new Element { Flow = new GridFlow { Cell = ReportPerformanceNode.Measure, Spacing = Gap, Horizontal = Align.Stretch }, Children = [.. cards] }
                : new ArrowStrip { Height = ReportPerformanceNode.Measure.Y, Content = new Row(Gap) { Children = [.. cards] } },
        ],
    };

    private static Label Title(string key) => new() { Text = Localize(key), Style = Lettering.Small };
}
