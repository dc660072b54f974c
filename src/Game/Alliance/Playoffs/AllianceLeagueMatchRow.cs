/*
 * Draws one pairing of the round as a row that opens the pairing's details when pressed. The
 * constructor works out score and state once, and the helpers that build the children read them
 * from the fields. The row therefore keeps its look as time goes on, and has to be made anew to
 * show that matches have begun or ended. The state chooses between three looks: start time, badge
 * for a running match, or points with the winner in green.
 */
using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Engine.Widgets;
using Quendrix.Game.Core;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Alliance.League;

namespace Quendrix.Game.Alliance.Playoffs;

/// <summary>Two alliances that meet in this round: when, or how it went. A press shows the matches of their clubs.</summary>
internal sealed class AllianceLeagueMatchRow : Button
{
    private readonly AllianceScore score;
    /// <summary>
    /// Judged by the server's time and the configured match length, not by the device's clock.
    /// Points, rates and the winner's colour appear only in PassMatch.
    /// </summary>
    private readonly MatchState state;

    public AllianceLeagueMatchRow(AllianceLeagueMatchDataModel teams, AllianceLeagueTableData table)
    {
        // Score and state must be set before Children, since Text, Figures and Middle read them
        // while the children are built.
        score = AllianceScore.Of(teams, table, AllianceLeagueManager.Instance.AllianceLeagueInfo);
        state = teams.GetState(DataManager.Instance.ServerTime, AllianceLeagueManager.MatchLength);
        Name = "league_match";
        Height = 118;
        // Sets the row of the manager's own alliance apart from the others.
        Look = new PanelLook { Fill = teams.Pairing.Includes(AllianceLeagueManager.OwnAlliance) ? Surface.Selected : Surface.Head, Radius = 16 };
        Flow = new RowFlow { Spacing = 20, Padding = new Insets(24, 8) };
        Children =
        [
            Badge(teams.HomeAlliance), Text(teams.HomeAlliance, isWinner: score.IsHomeWinner, Align.Start),
            Figures(score.Home, score.HomeRate), Middle(teams), Figures(score.Away, score.AwayRate),
            Text(teams.AwayAlliance, isWinner: !score.IsHomeWinner, Align.End), Badge(teams.AwayAlliance),
        ];
        // The details are asked for at the press, so the popup can already show results that this
        // row doesn't.
        Clicked.Add(() => AllianceLeagueDetailPopup.Open(teams));
    }

    private static AllianceBadge Badge(Guid alliance)
    {
        var badge = new AllianceBadge(72);
        badge.Set(AllianceLeagueManager.Instance.NameOf(alliance), Guid.Empty);
        return badge;
    }

    /// <summary>
    /// The winner matters only in PassMatch; before that both names look alike. The away side is
    /// passed the opposite of IsHomeWinner, so exactly one name turns green, even when the points
    /// are equal.
    /// </summary>
    private Label Text(Guid alliance, bool isWinner, Align align) => new()
    {
        Text = AllianceLeagueManager.Instance.NameOf(alliance), Width = 0, Grow = 1, TextAlign = align, SmallestSize = Lettering.Smallest,
        Style = state == MatchState.PassMatch ? isWinner ? Lettering.Strong with { Color = Ink.Green } : Lettering.Body with { Color = Ink.Soft } : Lettering.Strong,
    };

    /// <summary>Nothing until all matches are over.</summary>
    private Column Figures(int points, float rate) => new(0, horizontal: Align.Center)
    {
        Width = 110,
        Children = state != MatchState.PassMatch ? [] :
        [
            new Label { Text = $"{points}", Style = Lettering.Title }, new Label
            {
                Text = $"({AllianceLeagueTexts.GetDisplayNRRString(rate)})", Style = Lettering.Small,
            },
        ],
    };

    /// <summary>
    /// The width is fixed, as it is in Figures, whose column stays in place even when empty. So the
    /// names keep the same room in each state, and rows in different states line up.
    /// </summary>
    private Column Middle(AllianceLeagueMatchDataModel teams) => new(0, align: Align.Center, horizontal: Align.Center)
    {
        Width = 230,
        Children = state switch
        {
            MatchState.PassMatch => [new Label { Text = "–", Style = Lettering.Title with { Color = Ink.Soft } }],
            MatchState.NowPlaying => [new Badge(44) { Text = Localize("now_playing"), Color = Ink.Gold, TextColor = Ink.Dark }],
            _ => [new Label
            {
                Text = Localize("al_versus"), Style = Lettering.Title with { Color = Ink.Green },
            }, new StartLabel(teams.FirstMatchTime) { Style = Lettering.Small }],
        },
    };
}
