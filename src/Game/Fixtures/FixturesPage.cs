/*
 * Shows the club's matches, its friends' matches and those in play on three tabs. ShowModel asks
 * for the fixtures, and Show fills all three lists from the one answer. The first two views run
 * ShowModel again through Turned when their number of matches in play changes, which renews the
 * third list too.
 */
using Quendrix.Engine.Layout;
using Quendrix.Game.Core;
using Quendrix.Game.Core.Schedule;
using Quendrix.Game.Fixtures.Lists;
using Quendrix.Game.Ui.Pages;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Fixtures;

namespace Quendrix.Game.Fixtures;

/// <summary>The club's matches week by week, those of its friends, and what is being played now.</summary>
[Page(Page.Fixtures)]
public sealed class FixturesPage : BaseContentCanvas, IShowsModel
{
    private readonly FixtureView own;
    private readonly FixtureView friends;
    private readonly FixtureView nowPlaying = new("no_matches_now");
    private readonly TabPages tabs;

    public FixturesPage()
    {
        HighestHeight = float.PositiveInfinity;
        own = new FixtureView("no_matches") { Turned = ShowModel };
        friends = new FixtureView("no_friends_matches") { Turned = ShowModel, IsWanted = static _ => true };
        tabs = new TabPages((Localize("my_matches"), () => own), (Localize("friends_matches"), () => friends), (Localize("now_playing"), () => nowPlaying));
        Add(new Card { Place = Place.Inside(Room), Body = [tabs] });
    }

    /// <summary>The fixtures are asked each time: they come from a cache that knows when it is out of date.</summary>
    public void ShowModel() => MatchDataManager.Instance.GetFixture(fixtures =>
    {
        // The answer can arrive after the page has been left, and is then dropped.
        if (IsShown) Show(fixtures);
    });

    private void Show(FixtureData fixtures)
    {
        var others = fixtures.FriendFixture ?? [];
        own.Items = ByWeek(fixtures.MyFixture);
        friends.Items = ByWeek(others);
        // A match between the club and a friend can be in both lists, so each ID is taken once.
        nowPlaying.Items =
        [
            .. fixtures.MyFixture.Concat(others).DistinctBy(static match => match.ID).Where(static match => MatchStates.Of(match) == MatchState.Playing)
                .Select(static match => new MatchListItem(null, match)),
        ];
    }

    private static List<MatchListItem> ByWeek(IReadOnlyList<MatchData> matches)
    {
        // Weeks run from the date of the earliest match, not from a Monday: 6 days later is still
        // week 0, 7 days later is week 1. Group numbers the headings itself, by the order of the
        // groups. DefaultIfEmpty keeps Min from throwing when there are no matches.
        var first = matches.Select(static match => match.Time.Date).DefaultIfEmpty().Min();
        return MatchListItem.Group(matches.OrderBy(static match => match.Time), match => (match.Time.Date - first).Days / 7, "week");
    }
}
