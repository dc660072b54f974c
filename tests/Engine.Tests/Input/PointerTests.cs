using System.Numerics;
using Quendrix.Engine.Drawing;
using Quendrix.Engine.Input;
using Quendrix.Engine.Layout;
using Quendrix.Harness;

namespace Quendrix.Engine.Tests.Input;

public sealed class PointerTests : IDisposable
{
    private readonly HeadlessWindow window = new();
    private readonly List<string> log = [];

    public void Dispose() => window.Dispose();

    [Fact]
    public void A_drop_comes_before_the_release_and_what_was_dragged_is_not_clicked()
    {
        Add(new DragTeller(log) { Name = "Moore", Place = Place.TopLeft(0, 0, 100, 100) });
        Add(new DragTeller(log) { Name = "Shah", Place = Place.TopLeft(300, 0, 100, 100) });
        window.Drag("Moore", onto: "Shah");
        Assert.Equal(["Moore entered", "Moore pressed", "Moore drag started", "Moore exited", "Shah entered", "Shah dropped",
            "Moore released", "Moore drag ended"], log);
        window.Press("Moore");
        Assert.Equal(["Moore pressed", "Moore released", "Moore clicked"], log[^3..]);
    }

    [Fact]
    public void A_list_that_scrolls_under_a_button_takes_the_press_away()
    {
        var list = Add(new List(log) { Place = Place.TopLeft(0, 0, 400, 400) });
        list.Add(new PressTeller(log) { Name = "Buy", Place = Place.TopLeft(0, 0, 400, 400) });
        window.Grab("Buy");
        window.Hover(200, 210);
        Assert.Equal(["Buy pressed", "Buy released", "list drag started"], log);
        window.Release();
        Assert.Equal(["list drag ended"], log[3..]);
        window.Grab("Buy");
        window.Hover(200, 205);
        window.Release();
        Assert.Equal("Buy clicked", log[^1]);
    }

    [Fact]
    public void The_second_half_of_a_double_click_isnt_meant_for_what_has_just_come_there()
    {
        var (pay, ask) = (Add(new PlainButton("pay")), Add(new PlainButton("ask")));
        window.DoubleClick(ask, between: 0.2f);
        Assert.Equal((2, 0), (ask.Clicks, pay.Clicks));
        window.Grab(ask);
        window.Stage.Pointer.Release();
        ask.Active = false;
        for (var i = 0; i < 2; i++)
        {
            window.Pass(0.15f);
            window.Stage.Pointer.Move(window.Stage.Pointer.Position + new Vector2(20, 0));
            window.Stage.Pointer.Press();
            window.Stage.Pointer.Release();
        }
        Assert.Equal(0, pay.Clicks);
        window.Pass(0.15f);
        window.Stage.Pointer.Press();
        window.Stage.Pointer.Release();
        Assert.Equal(1, pay.Clicks);
    }

    [Fact]
    public void Neighbours_can_be_pressed_one_right_after_the_other()
    {
        var (less, more) = (Add(new PlainButton("less")), Add(new PlainButton("more", x: 200)));
        foreach (var x in new[] { 190, 210, 190 })
        {
            window.Press(x, 30);
            window.Pass(0.1f);
        }
        Assert.Equal((2, 1), (less.Clicks, more.Clicks));
    }

    public static TheoryData<string, Action<Panel, Panel, Panel>, float, string> Reached => new()
    {
        { "the last sibling lies above", (_, _, _) => { }, 110, "child" },
        { "transparent still takes the pointer", (_, _, child) => child.Opacity = 0, 110, "child" },
        { "not painted lets it through", (_, _, child) => child.Painted = false, 110, "upper" },
        { "hidden lets it through", (_, upper, _) => upper.Active = false, 110, "lower" },
        { "a whole branch can let it through", (_, upper, _) => upper.IgnoresPointer = true, 110, "lower" },
        { "a container lets it through", (_, upper, child) => upper.CatchesPointer = child.CatchesPointer = false, 110, "lower" },
        { "turned away", (_, upper, _) => upper.Rotation = 45, 110, "lower" },
        { "a higher order lies above all", (lower, _, _) => lower.Order = 22, 110, "lower" },
        { "sticking out", (_, _, child) => child.Position = new(-150, 0), 60, "child" },
        { "cut off", (_, upper, child) => (upper.ClipsChildren, child.Position) = (true, new(-150, 0)), 60, "lower" },
        { "lifted out of a cut", (_, upper, child) => (upper.ClipsChildren, child.Position, child.Order) = (true, new(-150, 0), 1), 60, "child" },
    };

    [Theory]
    [MemberData(nameof(Reached))]
    public void The_topmost_element_is_reached(string _, Action<Panel, Panel, Panel> change, float x, string expected)
    {
        var lower = Add(new Panel { Name = "lower", Place = Place.TopLeft(0, 0, 400, 400) });
        var upper = Add(new Panel { Name = "upper", Place = Place.TopLeft(100, 100, 200, 200) });
        change(lower, upper, upper.Add(new Panel { Name = "child", Place = Place.TopLeft(0, 0, 200, 200) }));
        Assert.Equal(expected, window.Stage.Pointer.ElementAt(new Vector2(x, 1080 - 120))?.Name);
    }

    [Fact]
    public void A_tap_within_one_frame_begins_in_it_and_ends_in_the_next()
    {
        var pointer = window.Stage.Pointer;
        pointer.Press();
        pointer.Release();
        Assert.Equal((true, false, TouchPhase.Began), (pointer.WentDown, pointer.WentUp, pointer.Touches[0].Phase));
        window.Frames(1);
        Assert.Equal((false, true, TouchPhase.Ended), (pointer.WentDown, pointer.WentUp, pointer.Touches[0].Phase));
        window.Frames(1);
        Assert.Empty(pointer.Touches);
    }

    [Fact]
    public void A_held_button_is_a_finger_that_may_tremble()
    {
        var pointer = window.Stage.Pointer;
        pointer.Press();
        window.Frames(1);
        pointer.Move(new Vector2(3, 0));
        Assert.Equal(new Touch(0, new Vector2(3, 0), Vector2.Zero, TouchPhase.Stationary), pointer.Touches[0]);
        window.Frames(1);
        pointer.Move(new Vector2(9, 0));
        Assert.Equal(new Touch(0, new Vector2(9, 0), new Vector2(6, 0), TouchPhase.Moved), pointer.Touches[0]);
    }

    [Fact]
    public void What_is_no_rectangle_is_reached_where_its_shape_is()
    {
        var half = Add(new Triangle { Place = Place.TopLeft(100, 100, 200, 100), Scale = new Vector2(2) });
        Assert.Same(half, window.Stage.Pointer.ElementAt(new Vector2(150, 1080 - 280)));
        Assert.NotSame(half, window.Stage.Pointer.ElementAt(new Vector2(450, 1080 - 120)));
    }

    private T Add<T>(T element) where T : Element => window.Stage.Kept.Add(element);

    private sealed class List(List<string> log) : Panel, IDragHandler
    {
        public void DragStarted(PointerEvent pointer) => log.Add("list drag started");

        public void DragEnded(PointerEvent pointer) => log.Add("list drag ended");
    }

    /// <summary>The half below the line from the upper left to the lower right corner.</summary>
    private sealed class Triangle : Panel
    {
        protected override bool Covers(Vector2 local) =>
            base.Covers(local) && (local.X - LocalRect.X) / LocalRect.Width + (local.Y - LocalRect.Y) / LocalRect.Height < 1;
    }
}
