using Quendrix.Engine.Text;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Reports.Scorecard;

/// <summary>Says what those below do, and names their figures.</summary>
internal sealed class ScoreboardTitleNode : ScoreboardNode
{
    private ScoreboardTitleNode(string name, params ReadOnlySpan<string> figures) : base(48, new Label
    {
        Text = name, Style = Lettering.Small with { LineHeight = 0.8f }, SmallestSize = Lettering.Smallest, Wraps = true, MaxLines = 2,
    })
    {
        Fill = Surface.Head;
        Style = Lettering.Small;
        ShowFigures(figures);
    }

    public static ScoreboardTitleNode OfBatsmen(bool hasStars) =>
        new(Localize("batting"), Localize("card_runs"), Localize("card_balls"), Localize("card_fours"), Localize("card_sixes"),
            Localize("card_strike_rate")) { HasStars = hasStars };

    public static ScoreboardTitleNode OfBowlers(string club, bool hasStars) =>
        new($"{Localize("bowling")} · {club}", Localize("card_overs"), Localize("card_maidens"), Localize("card_runs"), Localize("card_wickets"),
            Localize("card_economy")) { HasStars = hasStars };
}
