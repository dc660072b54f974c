using Quendrix.Game.Ui.Pages;
using Quendrix.Game.Ui.Scrolling;

namespace Quendrix.Game.Fixtures.League;

/// <summary>The table of the club's league, and all its matches.</summary>
[Page(Page.League)]
public sealed class LeaguePage : BaseContentCanvas
{
    public LeaguePage()
    {
        HighestHeight = float.PositiveInfinity;
        pageNames = ["league_table", "league_matches"];
        contentScrollSnap = Add(new ScrollRectSnap { Pages = [new LeagueStandingContent(), new LeagueMatchContent()] });
    }
}
