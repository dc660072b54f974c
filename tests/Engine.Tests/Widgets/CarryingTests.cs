using System.Numerics;
using Quendrix.Engine.Drawing;
using Quendrix.Engine.Input;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Engine.Widgets;
using Quendrix.Harness;

namespace Quendrix.Engine.Tests.Widgets;

/// <summary>Things carried out of a list that scrolls, as players are.</summary>
public sealed class CarryingTests : IDisposable
{
    private readonly HeadlessWindow window = new();
    private readonly List<string> log = [];
    private readonly ListView<int> list;
    private readonly ScrollView pages;

    public CarryingTests()
    {
        list = new ListView<int>
        {
            Place = Place.Left(400), RowHeight = 60, Items = [.. Enumerable.Range(0, 100)], CreateRow = () => new Player(log),
        };
        pages = new ScrollView { Place = Place.TopLeft(0, 0, 500, 600), Horizontal = true, Vertical = false };
        pages.Content = new Element { Width = 500, Children = [list] };
        window.Stage.Kept.Add(pages);
        window.Stage.Kept.Add(new Team(log) { Name = "team", Place = Place.TopLeft(600, 0, 300, 300) });
        window.Frames(1);
    }

    public void Dispose() => window.Dispose();

    public static TheoryData<string, float, Vector2, string> Gestures => new()
    {
        { "held, then carried", 0.25f, new Vector2(0, 200), "Player 3 picked up" },
        { "pulled along the list", 0, new Vector2(0, -200), "list" },
        { "pulled across it", 0, new Vector2(200, 0), "Player 3 picked up" },
        { "pulled across it where pages turn", 0, new Vector2(-200, 1), "pages" },
    };

    [Theory]
    [MemberData(nameof(Gestures))]
    public void A_row_is_picked_up_when_it_is_held_or_pulled_where_nothing_scrolls(string _, float hold, Vector2 way, string expected)
    {
        if (expected == "pages") pages.Content.Width = 1000;
        window.Grab("Player 3");
        window.Pass(hold);
        window.Hover(200 + way.X, 210 + way.Y);
        Assert.Equal(expected, log.Count > 0 ? log[0] : list.Offset.Y > 0 ? "list" : pages.Offset.X > 0 ? "pages" : "nothing");
        Assert.Equal(log.Count > 0, window.Shows("in hand"));
        window.Release();
        Assert.False(window.Shows("in hand"));
    }

    [Fact]
    public void It_is_dropped_on_others_but_not_on_itself_and_is_not_clicked()
    {
        window.Press("Player 3", hold: 0.3f);
        Assert.Equal(["Player 3 picked up", "Player 3 put down"], log);
        log.Clear();
        window.Drag("Player 3", onto: "Player 5");
        Assert.Equal(["Player 3 picked up", "Player 5 got Player 3", "Player 3 put down"], log);
        log.Clear();
        window.Drag("Player 3", onto: "team");
        Assert.Equal(["Player 3 picked up", "team got Player 3", "Player 3 put down"], log);
        window.Press("Player 3");
        Assert.Equal("Player 3 clicked", log[^1]);
    }

    [Fact]
    public void Near_an_edge_the_list_scrolls_to_what_comes_next()
    {
        window.Grab("Player 9");
        window.Pass(0.5f);
        Assert.Equal(0, list.Offset.Y);
        window.Hover("Player 5");
        window.Hover(200, 590);
        window.Pass(2);
        Assert.InRange(list.Offset.Y, 1500, 3000);
        window.Hover(200, 300);
        var rest = list.Offset.Y;
        window.Pass(0.5f);
        Assert.Equal(rest, list.Offset.Y);
        var there = list.Items[(int)((rest + 300) / 60)];
        window.Release();
        Assert.Equal(["Player 9 picked up", $"Player {there} got Player 9", "Player 9 put down"], log);
    }

    private sealed class Player : Button, IListRow<int>, IDragHandler, IDropHandler
    {
        private readonly List<string> log;
        private readonly Label label = new();
        private readonly Label held = new() { Text = "in hand", Active = false };

        public Player(List<string> log)
        {
            this.log = log;
            Add(label);
            Add(held);
            Clicked.Add(() => log.Add($"{label.Text} clicked"));
        }

        public bool IsCarried => true;

        public void Show(int item, int index) => label.Text = $"Player {item}";

        public void DragStarted(PointerEvent pointer)
        {
            held.Active = true;
            log.Add($"{label.Text} picked up");
        }

        public void DragEnded(PointerEvent pointer)
        {
            held.Active = false;
            log.Add($"{label.Text} put down");
        }

        public void Dropped(PointerEvent pointer) => log.Add($"{label.Text} got {pointer.Dragged}");

        public override string ToString() => label.Text;
    }

    private sealed class Team(List<string> log) : Panel, IDropHandler
    {
        public void Dropped(PointerEvent pointer) => log.Add($"team got {pointer.Dragged}");
    }
}
