/*
 * Lists matches under headings and scrolls to the next wanted one. Setting Items finds that match,
 * but the scrolling waits for EachFrame, which does it once after the view is shown or an empty
 * list is filled. Meanwhile WatchClock counts the matches in play each second; when the number
 * changes it refreshes the rows and runs Turned, through which the owner can supply new Items.
 */
using Quendrix.Engine.Layout;
using Quendrix.Engine.Nodes;
using Quendrix.Engine.Routines;
using Quendrix.Engine.Widgets;
using Quendrix.Game.Core;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Fixtures;

namespace Quendrix.Game.Fixtures.Lists;

/// <summary>Matches in their order. It begins at the next one each time, or at the latest results, and a button leads back there.</summary>
internal sealed class FixtureView : Element, IShowsModel, IEachFrame
{
    private const float HeadHeight = 44;
    private const float SecondsBetweenLooks = 1;

    private readonly Row head;
    private readonly ListView<MatchListItem> list;
    private readonly EmptyNote nothing;
    private readonly TextButton relocateButton;
    /// <summary>
    /// Index in Items, headings included, of the first wanted match that isn't over; -1 if there is
    /// none.
    /// </summary>
    private int next = -1;
    /// <summary>
    /// Asks for one scroll. New items in a filled list don't set it, so they don't pull the manager
    /// away from what he is reading.
    /// </summary>
    private bool isNew;

    /// <param name="whenEmpty">The key of a text.</param>
    public FixtureView(string whenEmpty)
    {
        Grow = 1;
        head = Add(MatchRow.MakeHead(Place.Top(HeadHeight)));
        list = Add(new ListView<MatchListItem>
        {
            Place = Place.Inside(new Insets(0, HeadHeight, 0, 0)), RowHeight = MatchRow.RowHeight, Spacing = 2, CreateRow = static () => new MatchListRow(),
            HeightOf = static item => item.Heading is null ? MatchRow.RowHeight : MatchListRow.HeadingHeight,
        });
        Add(new Column { Place = Place.Fill, Children = [nothing = new EmptyNote(Localize(whenEmpty)) { Active = false }] });
        relocateButton = Add(new TextButton(Localize("to_next_match"), GoToNext) { Place = Place.BottomRight(28, 20, float.NaN, 56), Icon = "next_match" });
    }

    /// <summary>The matches for which one comes here; else the club's own.</summary>
    public Func<MatchData, bool> IsWanted { get; init; } = static match => match.IsOf(UserManager.Instance.ClubData!.ID);

    /// <summary>Runs when a match has begun or ended while it was looked at.</summary>
    public Action? Turned { get; init; }

    public IReadOnlyList<MatchListItem> Items
    {
        get => list.Items;
        set
        {
            isNew |= list.Items.Count == 0;
            list.Items = value;
            head.Active = value.Count > 0;
            nothing.Active = value.Count == 0;
            // The heading is tested first, because the Match of a heading is only a default value.
            next = value.ToList().FindIndex(item => item.Heading is null && MatchStates.Of(item.Match) != MatchState.Played && IsWanted(item.Match));
        }
    }

    public void ShowModel() => list.Refresh();

    public void EachFrame(float seconds)
    {
        if (isNew && Items.Count > 0) GoToNext();
        // Cleared even when the list is empty, as the Items setter raises it again with the first
        // matches.
        isNew = false;
        relocateButton.Active = next >= 0 && !IsSeen(next);
    }

    protected override void OnShown()
    {
        base.OnShown();
        isNew = true;
        Run(WatchClock());
    }

    /// <summary>Matches begin and end while they are looked at.</summary>
    private IEnumerator<Wait> WatchClock()
    {
        while (true)
        {
            var playing = CountPlaying();
            yield return Wait.Seconds(SecondsBetweenLooks);
            if (playing == CountPlaying()) continue;
            list.Refresh();
            Turned?.Invoke();
        }
    }

    private int CountPlaying() => Items.Count(static item => item.Heading is null && MatchStates.Of(item.Match) == MatchState.Playing);

    /// <summary>
    /// A match for which the list has no row counts as out of sight, which brings up the button.
    /// </summary>
    private bool IsSeen(int index) => list.RowOf(index) is { } row && row.WorldRect.Overlaps(list.WorldRect);

    private void GoToNext()
    {
        // Looks for the last heading before the next match. With headings at 0 and 3 and the next
        // match at 5, it scrolls to 3. With no next match the last heading of all is taken, above
        // the latest results; with no heading, 0.
        var before = next >= 0 ? Items.Take(next) : Items;
        list.ScrollTo(Math.Max(0, before.ToList().FindLastIndex(static item => item.Heading is not null)));
    }
}
