using System.Numerics;
using Quendrix.Engine.Input;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Engine.Widgets;
using Quendrix.Harness;

namespace Quendrix.Engine.Tests.Widgets;

public sealed class ListViewTests : IDisposable
{
    private readonly HeadlessWindow window = new();
    private readonly ListView<string> list;
    private int made;

    public ListViewTests() => list = window.Stage.Kept.Add(new ListView<string>
    {
        Name = "list", Place = Place.TopLeft(0, 0, 600, 500), RowHeight = 60, Spacing = 10, Items = Players(2000),
        HeightOf = static item => item == "Player 10" ? 200 : 60,
        CreateRow = () =>
        {
            made++;
            return new Row();
        },
    });

    public void Dispose() => window.Dispose();

    [Fact]
    public void Two_thousand_items_need_few_rows_wherever_it_is_scrolled()
    {
        Assert.True(window.Shows("Player 0") && window.Shows("Player 6"));
        for (var i = 0; i < 20; i++) window.Scroll("list", 7);
        list.ScrollTo(1234);
        Assert.Equal(list.WorldRect.YMax, list.RowOf(1234)!.WorldRect.YMax, 0.1f);
        Assert.True(window.Shows("Player 1234") && window.Shows("Player 1240"));
        list.VerticalPosition = 0;
        Assert.True(window.Shows("Player 1999"));
        Assert.InRange(made, 8, 12);
        Assert.Equal(2000 * 70 - 10 + 140, list.Content.Height);
    }

    [Fact]
    public void Every_row_stands_below_the_last_whatever_its_height()
    {
        list.ScrollTo(9);
        window.Frames(1);
        var rows = list.Content.Children.Cast<Row>().ToArray();
        Assert.Equal(rows.OrderByDescending(static row => row.WorldRect.Y), rows);
        foreach (var (row, next) in rows.Zip(rows.Skip(1))) Assert.Equal(row.WorldRect.Y - 10, next.WorldRect.YMax, 0.1f);
        Assert.Equal(200, list.RowOf(10)!.ActualSize.Y);
    }

    [Fact]
    public void Fewer_or_changed_items_are_shown_at_once()
    {
        list.VerticalPosition = 0;
        list.Items = ["Only one"];
        Assert.Equal(["Only one"], list.Content.All<Label>().Select(static label => label.Text));
        Assert.True(window.Shows("Only one"));
        list.Items = [];
        Assert.Empty(list.Content.Children);
    }

    [Fact]
    public void What_the_wheel_asked_for_ends_with_a_list_that_gets_shorter()
    {
        window.Hover("list");
        window.Stage.Pointer.Wheel(new Vector2(0, -20));
        window.Frames(2);
        list.Items = Players(12);
        for (var i = 0; i < 30; i++)
        {
            window.Frames(1);
            Assert.InRange(list.Offset.Y, 0, list.Range.Y + 0.1f);
        }
    }

    [Fact]
    public void A_row_that_the_player_holds_or_reached_by_keys_stays_with_its_item()
    {
        window.Grab("Player 3");
        var held = list.RowOf(3);
        list.ScrollTo(500);
        window.Frames(2);
        Assert.Same(held, list.RowOf(3));
        window.Release();
        window.Stage.Keyboard.Focus(null);
        list.ScrollTo(600);
        Assert.Null(list.RowOf(3));
    }

    [Fact]
    public void Keys_go_from_row_to_row_and_the_list_goes_along()
    {
        list.Items = ["Heading", .. Players(2000)];
        window.Key(Key.Tab);
        for (var i = 0; i < 12; i++) window.Key(Key.Down);
        Assert.Equal("Player 12", Focused);
        Assert.True(window.Shows("Player 12"));
        window.Key(Key.End);
        Assert.Equal("Player 1999", Focused);
        window.Key(Key.PageUp);
        Assert.Equal("Player 1991", Focused);
        window.Key(Key.Home);
        window.Key(Key.Up);
        Assert.Equal("Player 0", Focused);
        Assert.True(window.Shows("Heading"));
    }

    private string Focused => window.Stage.Keyboard.Focused!.First<Label>()!.Text;

    private static string[] Players(int count) => [.. Enumerable.Range(0, count).Select(static i => $"Player {i}")];

    private sealed class Row : Button, IListRow<string>
    {
        private readonly Label label;

        public Row() => Add(label = new Label());

        public void Show(string item, int index) => (label.Text, Interactable) = (item, item != "Heading");
    }
}
