/*
 * One row of a highlights list. Show wraps the moment in a HighlightTexts, and fills the labels
 * and one of three signs from it: the token, the shirt or the icon. Show sets the visibility of
 * the signs and the detail anew each time, so the row can be given another moment without traces
 * of the last.
 */
using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Engine.Widgets;
using Quendrix.Game.Club;
using Quendrix.Game.Core;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Reports;

namespace Quendrix.Game.Reports.Highlights;

/// <summary>A moment of a match: in which over, what it was, and who had part in it.</summary>
internal sealed class ReportHighlightsNode : Row, IListRow<HilightNodeData>
{
    /// <summary>
    /// HighlightsInnings gives this height to its list, so both change together.
    /// </summary>
    public const float RowHeight = 72;

    private readonly IMatchReportDataProvider match;
    private readonly Label over = new() { Style = Lettering.Small, Width = 50, TextAlign = Align.End };
    private readonly BallToken token = new(44);
    private readonly Image icon = new() { Width = 44, Height = 44 };
    private readonly JerseyImage shirt = new() { Width = 52, Height = 52 };
    private readonly Label name = new() { Style = Lettering.Strong with { Size = 24, LineHeight = 0.9f }, SmallestSize = Lettering.Smallest };
    private readonly RichLabel detail = new() { Style = Lettering.Print with { LineHeight = 0.8f }, Wraps = true, MaxLines = 2 };

    public ReportHighlightsNode(IMatchReportDataProvider match) : base(12, new Insets(8, 0, 12, 0))
    {
        this.match = match;
        Children = [over, token, icon, shirt, new Column { Width = 0, Grow = 1, Children = [name, detail] }];
    }

    public void Show(HilightNodeData moment, int index)
    {
        var told = new HighlightTexts(match, moment);
        // Turns over and ball into a count of balls: over 3, ball 4 becomes 22.
        over.Text = MatchTexts.Overs(6 * moment.over + moment.ball);
        (token.Active, shirt.Active) = (told.Icon is null, told.Newcomer is not null);
        // Exactly one sign remains. A substitution has an icon name, which rules the token out;
        // the shirt takes its place if the newcomer was found in a squad, and otherwise the icon
        // steps in.
        icon.Active = !token.Active && !shirt.Active;
        token.Text = told.Token;
        if (told.Icon is not null) icon.SpriteName = told.Icon;
        if (told.Newcomer is var (team, player)) (shirt.Jersey, shirt.Number) = (team.Club.GetActiveJerseyData(), player.ShirtNumber);
        (name.Text, detail.Text) = (told.Name, told.Detail);
        // Without a detail the label is switched off rather than left as an empty line.
        detail.Active = told.Detail.Length > 0;
    }
}
