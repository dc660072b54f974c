using System.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Game.Players.Table;
using Quendrix.Game.Squad.Fielding;
using Quendrix.Game.Squad.Formations;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Live;
using Quendrix.Model.Reports;
using Quendrix.Model.Squad;
using SkiaSharp;

namespace Quendrix.Game.Reports.Older;

/// <summary>Who played for a side, and where they stood in the powerplay and after it.</summary>
internal sealed class TacticsReportContent : Column
{
    private const float FieldHeight = 580;

    private readonly TeamData[] sides;
    private readonly FormationField field;
    private readonly SidePlayers[] tables;
    private bool isPowerPlay = true;

    public TacticsReportContent(MatchReportData report)
    {
        sides = [report.homeTeam, report.awayTeam];
        var (home, away) = TeamColors.Choose(sides[0].Club, sides[1].Club);
        field = new FormationField(ToInk(home), ToInk(away))
        {
            Width = FieldHeight * CricketField.Proportion, Height = FieldHeight, ShowingTeam = PlayerTeam.Home,
        };
        tables = [.. sides.Select(static side => new SidePlayers(side, Columns.Speciality, Columns.Quality) { Width = 0 })];
        var formation = new FormationChoice { IsPowerPlay = true };
        formation.Changed.Add(_ => SetMode(formation.IsPowerPlay));
        Children =
        [
            new Tabs(sides[0].Club.Name, sides[1].Club.Name) { Height = 56, Changed = { ShowSide } },
            new Row(28, vertical: Align.Stretch)
            {
                Grow = 1,
                Children = [.. tables, new Column(16, new Insets(0, 16, 28, 0), horizontal: Align.Center) { Children = [field, formation] }],
            },
        ];
        SetFieldPositions();
        ShowSide(0);
    }

    private static SKColor ToInk(Color color) => new(color.R, color.G, color.B);

    private void ShowSide(int shown)
    {
        field.ShowingTeam = shown == 0 ? PlayerTeam.Home : PlayerTeam.Away;
        foreach (var (side, table) in tables.Index()) table.Active = side == shown;
    }

    private void SetMode(bool isPowerPlay)
    {
        this.isPowerPlay = isPowerPlay;
        SetFieldPositions();
        UIManager.inst!.ShowNotification(Localize(isPowerPlay ? "shows_powerplay" : "shows_regular_play"));
    }

    private void SetFieldPositions() => field.SetData(PositionsOf(sides[0]), PositionsOf(sides[1]));

    private IEnumerable<string> PositionsOf(TeamData side) => side.Squad.LineUp.Where(static slot => slot.Role == SquadRole.Lineup)
        .Select(slot => slot.PositionIn(isPowerPlay)).OfType<string>();
}
