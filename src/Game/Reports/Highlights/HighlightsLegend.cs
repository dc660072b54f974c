/*
 * Builds a fixed panel with one line per sign: the sign itself and its localized meaning. The run,
 * milestone and wicket signs are real BallToken objects, so their colours follow that class by
 * themselves. The panel has no state of its own to update; its owner shows and hides it.
 */
using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Club;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Live;

namespace Quendrix.Game.Reports.Highlights;

/// <summary>What the signs beside the moments of a match mean, and the letters with which scorecards say how a batter got out.</summary>
internal sealed class HighlightsLegend : Panel
{
    private const float SignSize = 38;

    public HighlightsLegend()
    {
        (Fill, Radius, Shadow) = (Surface.DarkFoot, 20, Surface.CardShadow);
        Flow = new ColumnFlow { Spacing = 8, Padding = new Insets(24, 18) };
        Children =
        [
            Line(new BallToken(SignSize, "4"), "legend_four"), Line(new BallToken(SignSize, "6"), "legend_six"),
            Line(new BallToken(SignSize, "50"), "legend_milestone"), Line(new BallToken(SignSize, ScoreTicker.Wicket), "legend_wicket"),
            Line(new Image { Width = SignSize, Height = SignSize, SpriteName = "status_injury" }, "injured"),
            Line(new JerseyImage { IsOwn = true, Number = 12, Width = SignSize, Height = SignSize }, "legend_substitution"),
            Line(Letters("b"), "legend_bowled"), Line(Letters("c"), "legend_caught"), Line(Letters("st"), "legend_stumped"), Line(Letters("lbw"), "legend_lbw"),
        ];
    }

    /// <summary>
    /// The sign is centred in a cell of fixed width, so the texts start at the same x whether the
    /// sign is a disc or letters. A disc of 38 in the 52 wide cell leaves 7 on either side.
    /// </summary>
    private static Row Line(Element sign, string key) => new(14)
    {
        Children =
        [
            new Row(align: Align.Center) { Width = 52, Height = SignSize, Children = [sign] },
            new Label { Text = Localize(key), Style = Lettering.Small with { Color = Ink.White } },
        ],
    };

    /// <summary>
    /// These letters are shown as they are; only the explanations beside them are localized.
    /// </summary>
    private static Label Letters(string letters) => new() { Text = letters, Style = Lettering.Strong with { Color = Ink.Gold } };
}
