using System.Numerics;
using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Players;
using Quendrix.Model.Reports;

namespace Quendrix.Game.Reports.Older;

/// <summary>How well each player of both sides played. The lists scroll together.</summary>
internal sealed class RatingsReportContent : Column
{
    private readonly SidePlayers[] tables;

    public RatingsReportContent(MatchReportData report)
    {
        tables = [TableOf(report, report.homeTeam), TableOf(report, report.awayTeam)];
        foreach (var table in tables)
        {
            table.Width = 0;
            table.List.Scrolled.Add(_ => Follow(table.List.Offset));
        }
        Children = [new StatisticHead(report.homeTeam.Club, report.awayTeam.Club), new Row(20, vertical: Align.Stretch) { Grow = 1, Children = tables }];
        Flow = Flow! with { Padding = new Insets(20, 12, 20, 0) };
    }

    /// <param name="more">Where there is room for them.</param>
    internal static SidePlayers TableOf(MatchReportData report, TeamData side, params IEnumerable<TableColumn<PlayerData>> more) => new(side,
    [
        .. more,
        TableColumn<PlayerData>.Of("", 56, static () => new Image
        {
            SpriteName = "trophy", Width = 32, Height = 32,
        }, (mark, player) => mark.Active = player.ID == report.manOfMatch),
        new TableColumn<PlayerData>(Localize("rating"), 100,
            player => $"{report.GetPlayerMatchRating(player.ID):n1}") { Style = Lettering.Strong },
    ]);

    private void Follow(Vector2 offset)
    {
        foreach (var table in tables)
            if (table.List.Offset != offset) table.List.Offset = offset;
    }
}
