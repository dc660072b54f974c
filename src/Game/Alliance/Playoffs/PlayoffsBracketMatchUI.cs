using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Engine.Widgets;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Alliance.League;
using SkiaSharp;
using Colours = Quendrix.Game.Ui.Style.ColorPalette.PlayoffsBracket;

namespace Quendrix.Game.Alliance.Playoffs;

/// <summary>
/// A match of the bracket with its two alliances, or whom it waits for. Each semi-final has a colour, which its alliances keep. A press shows
/// the matches of their clubs.
/// </summary>
internal sealed class PlayoffsBracketMatchUI : Button
{
    private readonly Bracket bracket;

    /// <param name="name">The key of its text.</param>
    /// <param name="comes">Who of the semi-finals comes here: the "winner" or the "loser".</param>
    public PlayoffsBracketMatchUI(Bracket bracket, string name, AllianceTeamMatchModel pairing, string comes = "loser")
    {
        this.bracket = bracket;
        var (winner, points) = (bracket.FindWinner(pairing), bracket.GetPoints(pairing));
        // With level points they say why one has won.
        var rates = winner != Guid.Empty && points?.Home == points?.Away ? bracket.GetRates(pairing) : null;
        var isOpen = pairing.AllianceA != Guid.Empty && pairing.AllianceB != Guid.Empty;
        (ClipsChildren, CatchesPointer, Look) = (true, isOpen, new PanelLook { Fill = Surface.Head, Radius = 16 });
        Flow = new ColumnFlow();
        Children =
        [
            new Row(padding: new Insets(18, 0))
            {
                Height = 40, Children = [new Label { Text = Localize(name), Style = Lettering.Small, SmallestSize = Lettering.Smallest }],
            },
            Slot(pairing.AllianceA, winner, points?.Home, rates?.Home, isFirst: true, $"wait_{comes}_from_semifinal_a"),
            Slot(pairing.AllianceB, winner, points?.Away, rates?.Away, isFirst: false, $"wait_{comes}_from_semifinal_b"),
        ];
        if (isOpen) Clicked.Add(() => AllianceLeagueDetailPopup.Open(pairing));
    }

    private Panel Slot(Guid alliance, Guid winner, int? points, float? rate, bool isFirst, string waiting)
    {
        var (isOpen, isWinner, isOwn) = (alliance == Guid.Empty, alliance != Guid.Empty && alliance == winner, alliance == AllianceLeagueManager.OwnAlliance);
        var slot = new Panel
        {
            Height = 56, Grow = 1, Fill = isOwn && !isOpen ? Surface.Selected : Surface.Head,
            Flow = new RowFlow { Spacing = 10, Padding = new Insets(0, 0, 14, 0) },
            Opacity = winner != Guid.Empty && !isWinner ? 0.6f : 1, Children = [new Stripe(ColourOf(alliance, isFirst))],
        };
        if (!isOpen) slot.Add(new AllianceBadge(42)).Set(AllianceLeagueManager.Instance.NameOf(alliance), Guid.Empty);
        var style = isOpen ? Lettering.Note with { Size = 20 }
            : isWinner ? Lettering.Strong with { Size = 24, Color = Ink.Green } : Lettering.Medium with { Size = 24 };
        slot.Add(new Column(0)
        {
            Width = 0, Grow = 1,
            Children =
            [
                new Label
                {
                    Text = isOpen ? Localize(waiting) : AllianceLeagueManager.Instance.NameOf(alliance), SmallestSize = Lettering.Smallest,
                    Style = style with { LineHeight = 0.9f },
                },
                new Label
                {
                    Text = rate is { } value ? AllianceLeagueTexts.TellRate(value) : "", Active = rate is not null, SmallestSize = Lettering.Smallest,
                    Style = Lettering.Print with { LineHeight = 0.85f },
                },
            ],
        });
        if (points is { } won) slot.Add(new Label { Text = $"{won}", Style = Lettering.Strong with { Color = isWinner ? Ink.Green : Ink.Dark } });
        return slot;
    }

    private SKColor ColourOf(Guid alliance, bool isFirst)
    {
        if (alliance == Guid.Empty) return isFirst ? Colours.semifinalA_Blank_background : Colours.semifinalB_Blank_background;
        return bracket.Semifinals[0].Includes(alliance) ? Colours.semifinalA_background : Colours.semifinalB_background;
    }

    private sealed class Stripe : Panel
    {
        public Stripe(SKColor colour) => (Width, Height, Fill) = (8, 56, colour);
    }
}
