using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Alliance.League;

namespace Quendrix.Game.Alliance.Playoffs;

/// <summary>A match of the playoffs with its two alliances, or whom it waits for.</summary>
internal sealed class PlayoffsBracketMatchUI : Panel
{
    /// <param name="name">The key of its text.</param>
    /// <param name="winner">Empty until it is decided.</param>
    /// <param name="comes">Who of the semi-finals comes here: the "winner" or the "loser".</param>
    public PlayoffsBracketMatchUI(string name, AllianceTeamMatchModel pairing, Guid winner, string comes = "loser")
    {
        Radius = 16;
        Fill = Surface.Head;
        Flow = new ColumnFlow { Spacing = 6, Padding = new Insets(18, 12) };
        Children =
        [
            new Label { Text = Localize(name), Style = Lettering.Note },
            Slot(pairing.AllianceA, winner, $"wait_{comes}_from_semifinal_a"), Slot(pairing.AllianceB, winner, $"wait_{comes}_from_semifinal_b"),
        ];
    }

    private static Panel Slot(Guid alliance, Guid winner, string waiting)
    {
        var (isOpen, isWinner) = (alliance == Guid.Empty, alliance != Guid.Empty && alliance == winner);
        var slot = new Panel
        {
            Height = 56, Radius = 12, Fill = isWinner ? Surface.Selected : Surface.Card, Flow = new RowFlow { Spacing = 12, Padding = new Insets(12, 4) },
            Opacity = winner != Guid.Empty && !isWinner ? 0.6f : 1,
        };
        if (!isOpen) slot.Add(new AllianceBadge(44)).Set(AllianceLeagueManager.Instance.NameOf(alliance), Guid.Empty);
        slot.Add(new Label
        {
            Text = isOpen ? Localize(waiting) : AllianceLeagueManager.Instance.NameOf(alliance), Width = 0, Grow = 1, SmallestSize = Lettering.Smallest,
            Style = isOpen ? Lettering.Note : isWinner ? Lettering.Strong with { Color = Ink.Green } : Lettering.Medium,
        });
        return slot;
    }
}
