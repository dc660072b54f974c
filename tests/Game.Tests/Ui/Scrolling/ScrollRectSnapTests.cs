using System.Numerics;
using Quendrix.Engine.Drawing;
using Quendrix.Engine.Input;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Engine.Widgets;
using Quendrix.Game.Ui.Pages;
using Quendrix.Game.Ui.Popups;
using Quendrix.Game.Ui.Scrolling;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Tests.Ui.Scrolling;

public sealed class ScrollRectSnapTests : IDisposable
{
    private readonly ScrollView list = new() { Name = "list", Content = new Panel { Height = 3000 } };
    private readonly ScrollRectSnap snap;
    private readonly List<int> told = [];
    private readonly UiWindow window;

    public ScrollRectSnapTests()
    {
        snap = new ScrollRectSnap { Name = "snap", Pages = [list, Page("second"), Page("third")] };
        snap.OnPage.Add(told.Add);
        window = new UiWindow(() => new SubPaged(snap));
        told.Clear();
    }

    public void Dispose() => window.Dispose();

    public static TheoryData<string, int, float, float, int> Drags => new()
    {
        { "a quick swipe turns one page", 1, -200, 0.1f, 2 },
        { "and back", 1, 200, 0.1f, 0 },
        { "too short", 1, -90, 0.1f, 1 },
        { "too slow", 1, -200, 0.4f, 1 },
        { "slow but more than half", 1, -1100, 0.6f, 2 },
        { "there is nothing after the last", 2, -400, 0.1f, 2 },
    };

    [Theory]
    [MemberData(nameof(Drags))]
    public void A_drag_ends_on_a_whole_page(string _, int from, float way, float seconds, int expected)
    {
        snap.SetPage(from);
        Drag(way < 0 ? 1700 : 200, 600, new Vector2(way, 0), seconds);
        window.Pass(1);
        Assert.Equal(expected * 1920, snap.Offset.X, 0.01f);
        Assert.Equal([from, expected], told);
        Assert.Equal(expected, snap.Pages.ToList().FindIndex(static page => page.IsShown));
    }

    [Fact]
    public void Dots_keys_and_the_wheel_turn_pages_too()
    {
        window.Press("PageDot2");
        Assert.True(window.Shows("third"));
        window.Key(Key.Left);
        Assert.True(window.Shows("second"));
        // One stroke of a touch pad.
        window.Hover(900, 600);
        for (var i = 0; i < 10; i++)
        {
            window.Stage.Pointer.Wheel(new Vector2(0, -0.3f));
            window.Frames(3);
        }
        Assert.Equal(2, snap.CurrentPage);
        window.Popups.Show(new RemovePopup(static () => { }));
        window.Key(Key.Left);
        Assert.Equal(2, snap.CurrentPage);
    }

    [Fact]
    public void A_list_in_a_page_scrolls_and_the_page_stays()
    {
        Drag(900, 800, new Vector2(20, -300), 0.2f);
        Assert.True(list.Offset.Y > 200);
        for (var i = 0; i < 30; i++) window.Scroll("list", 5);
        Assert.Equal((0, 0), (list.VerticalPosition, snap.CurrentPage));
        Drag(900, 800, new Vector2(-300, 20), 0.2f);
        Assert.Equal(1, snap.CurrentPage);
    }

    [Fact]
    public void The_wheel_over_the_tabs_of_a_list_turns_no_page()
    {
        var tabs = new TabPages(("Players", static () => new ScrollView()), ("Bowlers", static () => new ScrollView()));
        snap.Pages = [new Card { Place = Place.Fill, Body = [tabs] }, Page("second")];
        window.Scroll("Bowlers", 2);
        Assert.Equal(0, snap.CurrentPage);
    }

    [Fact]
    public void A_strip_in_a_page_takes_the_wheel_and_a_button_the_press_of_an_unsteady_hand()
    {
        var presses = 0;
        var strip = new ScrollView
        {
            Name = "strip", Place = Place.TopLeft(100, 400, 600, 100), Horizontal = true, Vertical = false, Content = new Panel { Width = 2000 },
        };
        snap.Pages = [new Element { Children = [strip, new TextButton("Play", () => presses++) { Place = Place.TopLeft(100, 600, 200, 60) }] }, list];
        window.Scroll("strip", 2);
        Assert.True(strip.Offset.X > 200);
        Drag(200, 620, new Vector2(3, 20), 0.1f);
        Assert.Equal((1, 0), (presses, snap.CurrentPage));
    }

    [Fact]
    public void A_press_that_stops_the_glide_leaves_no_half_page()
    {
        snap.LerpToPage(1);
        window.Frames(5);
        window.Stage.Pointer.Press();
        window.Frames(20);
        Assert.InRange(snap.Offset.X, 100, 1900);
        window.Stage.Pointer.Release();
        window.Pass(1);
        Assert.Equal(snap.CurrentPage * 1920, snap.Offset.X, 0.01f);
    }

    [Fact]
    public void Pages_follow_the_window_and_can_be_replaced()
    {
        snap.SetPage(2);
        window.Resize(1440, 1080);
        Assert.Equal(2 * 1440, snap.Offset.X);
        var other = Page("other");
        snap.Pages = [other, snap.Pages[1]];
        Assert.Equal((1, true), (snap.CurrentPage, window.Shows("second")));
        Assert.False(window.Find<PaginationPanel>().Find("PageDot2")!.IsShown);
        snap.PreviousScreen();
        window.Pass(1);
        Assert.True(window.Shows("other"));
    }

    [Fact]
    public void A_wheel_of_values_rests_on_one_in_its_middle()
    {
        var hours = new ScrollRectSnap
        {
            Name = "hours", Place = Place.TopLeft(100, 200, 200, 180),
            Pages = [.. Enumerable.Range(0, 24).Select(static hour => Page($"{hour}:00"))],
            IsVertical = true, PageLength = 60, isSnapEnd = true,
        };
        list.Add(hours);
        window.Frames(1);
        Assert.True(window.Shows("1:00") && !window.Shows("2:00"));
        window.Scroll("hours", 3);
        Assert.Equal(3, hours.CurrentPage);
        Drag(200, 340, new Vector2(0, -100), 0.05f);
        window.Pass(3);
        Assert.True(hours.CurrentPage > 5);
        Assert.Equal(hours.WorldRect.Center.Y, hours.Pages[hours.CurrentPage].WorldRect.Center.Y, 0.1f);
    }

    private static Label Page(string text) => new() { Text = text };

    /// <summary>From a place in a picture 1080 high, with y down.</summary>
    private void Drag(float x, float y, Vector2 way, float seconds)
    {
        window.Grab(x, y);
        var (start, frames) = (window.Stage.Pointer.Position, (int)MathF.Round(seconds * 60));
        for (var frame = 1; frame <= frames; frame++)
        {
            window.Stage.Pointer.Move(start + way with { Y = -way.Y } * frame / frames);
            window.Frames(1);
        }
        window.Release();
    }

    private sealed class SubPaged : BaseContentCanvas
    {
        public SubPaged(ScrollRectSnap snap)
        {
            contentScrollSnap = Add(snap);
            Add(new PaginationPanel { Place = Place.TopLeft(32, 20, 400, 40) });
        }
    }
}
