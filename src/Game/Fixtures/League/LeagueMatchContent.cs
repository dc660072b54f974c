using Quendrix.Engine.Layout;
using Quendrix.Game.Core;
using Quendrix.Game.Core.Schedule;
using Quendrix.Game.Fixtures.Lists;
using Quendrix.Game.Ui.Pages;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Fixtures;

namespace Quendrix.Game.Fixtures.League;

/// <summary>All matches of the season, day by day.</summary>
internal sealed class LeagueMatchContent : Element, IShowsModel
{
    private readonly FixtureView matches = new("league_table_no_match");

    public LeagueMatchContent() =>
        Add(new Card { Title = Localize("league_matches"), Place = Place.Inside(BaseContentCanvas.Room), Body = [matches] });

    public void ShowModel() => MatchDataManager.Instance.GetFixture(fixtures =>
    {
        if (IsShown) matches.Items = ByDay(fixtures.LeagueFixture ?? []);
    });

    /// <summary>Of the season: where it is late, two of them can have one date.</summary>
    private static List<MatchListItem> ByDay(IEnumerable<MatchData> matches) =>
        MatchListItem.Group(matches.OrderBy(static match => match.Time), static match => match.SeasonDay, "day");
}
