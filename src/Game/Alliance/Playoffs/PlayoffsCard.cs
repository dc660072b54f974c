using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Alliance.Playoffs;

/// <summary>The bracket beside the own match, and what the places pay. Before the draw it tells how the league goes.</summary>
internal sealed class PlayoffsCard : Card
{
    private static readonly string[] Rules = ["al_rule_squad", "al_rule_matches", "al_rule_points", "al_rule_gone", "al_rule_prizes"];

    private readonly Column content = new(10, new Insets(24, 18)) { Grow = 1 };

    private readonly Panel prizes = new() { Fill = Surface.Foot, Flow = new ColumnFlow { Padding = new Insets(24, 14) } };

    public PlayoffsCard()
    {
        (Padding, Accent) = (new Insets(0), Ink.Gold);
        Body =
        [
            content,
            prizes,
        ];
    }

    /// <param name="bracket">Null before the draw, and for an alliance that isn't in it.</param>
    public void Show(Bracket? bracket)
    {
        content.DestroyChildren();
        prizes.DestroyChildren();
        foreach (var prize in PlacePrize.MakeAll(bracket)) prizes.Add(prize);
        (Title, Note) = bracket is null ? (Localize("al_rules"), "") : (Localize("playoffs_bracket"), Localize("al_four_for_a_cup"));
        if (bracket is not null) content.Add(new PlayoffsBracket(bracket) { Height = 340, Grow = 1 });
        else foreach (var rule in Rules)
        {
            content.Add(new Gap());
            content.Add(new Label { Text = Localize(rule), Style = Lettering.Body with { Size = 24 }, Wraps = true });
        }
        content.Add(new Gap { Active = bracket is null });
    }
}
