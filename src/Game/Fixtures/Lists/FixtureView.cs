using Quendrix.Engine.Layout;
using Quendrix.Engine.Nodes;
using Quendrix.Engine.Widgets;
using Quendrix.Game.Core;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Fixtures;

namespace Quendrix.Game.Fixtures.Lists;

/// <summary>Matches in their order. It opens at the next one, and a button leads back there.</summary>
internal sealed class FixtureView : Element, IShowsModel, IEachFrame
{
    private readonly ListView<MatchListItem> list;
    private readonly EmptyNote nothing;
    private readonly TextButton relocateButton;
    private int next = -1;

    /// <param name="whenEmpty">The key of a text.</param>
    public FixtureView(string whenEmpty)
    {
        Grow = 1;
        list = Add(new ListView<MatchListItem>
        {
            Place = Place.Fill, RowHeight = MatchRow.RowHeight, Spacing = 2, CreateRow = static () => new MatchListRow(),
            HeightOf = static item => item.Heading is null ? MatchRow.RowHeight : MatchListRow.HeadingHeight,
        });
        Add(new Column { Place = Place.Fill, Children = [nothing = new EmptyNote(Localize(whenEmpty)) { Active = false }] });
        relocateButton = Add(new TextButton(Localize("to_next_match"), GoToNext) { Place = Place.BottomRight(28, 20, float.NaN, 56), Icon = "next_match" });
    }

    public IReadOnlyList<MatchListItem> Items
    {
        get => list.Items;
        set
        {
            var isFirst = list.Items.Count == 0;
            list.Items = value;
            nothing.Active = value.Count == 0;
            next = value.ToList().FindIndex(static item => item.Heading is null && MatchStates.Of(item.Match) != MatchState.Played && IsOwn(item.Match));
            if (isFirst) GoToNext();
        }
    }

    /// <summary>Matches begin and end while they are looked at.</summary>
    public void ShowModel() => list.Refresh();

    public void EachFrame(float seconds) => relocateButton.Active = next >= 0 && !IsSeen(next);

    private static bool IsOwn(MatchData match) => match.IsOf(UserManager.Instance.ClubData!.ID);

    private bool IsSeen(int index) => list.RowOf(index) is { } row && row.WorldRect.Overlaps(list.WorldRect);

    private void GoToNext()
    {
        if (next >= 0) list.ScrollTo(Math.Max(0, Items.Take(next).ToList().FindLastIndex(static item => item.Heading is not null)));
    }
}
