using System.Numerics;
using Quendrix.Engine.Drawing;
using Quendrix.Engine.Input;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Widgets;
using Quendrix.Harness;

namespace Quendrix.Engine.Tests.Widgets;

public sealed class ScrollViewTests : IDisposable
{
    private readonly HeadlessWindow window = new();

    public void Dispose() => window.Dispose();

    [Fact]
    public void Positions_are_one_at_the_top_and_the_right_and_told_when_they_change()
    {
        var view = Add(new ScrollView { Horizontal = true, Content = new Panel { Size = new Vector2(1400, 2400) } });
        window.Frames(1);
        Assert.Equal((0, 1), (view.HorizontalPosition, view.VerticalPosition));
        var told = new List<Vector2>();
        view.Scrolled.Add(told.Add);
        (view.HorizontalPosition, view.VerticalPosition) = (0.25f, 0);
        window.Frames(3);
        Assert.Equal([new Vector2(0.25f, 0)], told);
        Assert.Equal(new Vector2(250, 2000), view.Offset);
        // The contents' lower edge lies on that of the view.
        Assert.Equal(view.WorldRect.Y, view.Content.WorldRect.Y, 0.01f);

        view.Content.Height = 300;
        window.Frames(1);
        Assert.Equal(view.WorldRect.YMax, view.Content.WorldRect.YMax, 0.01f);
        Assert.Equal(1, view.VerticalPosition);
    }

    [Fact]
    public void Let_go_in_motion_it_glides_and_comes_to_rest_without_costing_pictures()
    {
        var view = Add(Tall());
        Drag(new Vector2(0, 120));
        var released = view.Offset.Y;
        Assert.True(view.Velocity.Y > 100);
        window.Pass(0.3f);
        Assert.True(view.Offset.Y > released + 20);
        window.Pass(5);
        Assert.Equal(0, view.Velocity.Y);
        window.Snapshot().Dispose();
        window.Pass(0.2f);
        Assert.False(window.Stage.Picture.IsStale);

        view.Velocity = new Vector2(0, -50_000);
        window.Pass(0.1f);
        Assert.True(view.VerticalPosition > 1);
        window.Pass(2);
        Assert.Equal(1, view.VerticalPosition);
    }

    [Fact]
    public void Pulled_beyond_its_end_it_follows_less_and_comes_back()
    {
        var view = Add(Tall());
        Drag(new Vector2(0, -200), release: false);
        Assert.InRange(view.Offset.Y, -150, -50);
        window.Release();
        window.Pass(2);
        Assert.Equal(0, view.Offset.Y);
    }

    public static TheoryData<Vector2, bool, string> Drags => new()
    {
        { new Vector2(5, 150), false, "inner" },
        { new Vector2(-150, 5), false, "outer" },
        { new Vector2(5, 150), true, "none" },
    };

    [Theory]
    [MemberData(nameof(Drags))]
    public void A_drag_goes_to_the_view_that_can_use_it(Vector2 way, bool locked, string expected)
    {
        var inner = new ScrollView { Place = Place.TopLeft(0, 0, 400, 400), Content = new Panel { Height = 2400 }, IsLocked = locked };
        var outer = Add(new ScrollView { Horizontal = true, Vertical = false, Content = new Element { Width = 2000, Children = [inner] } });
        window.Frames(1);
        Drag(way);
        Assert.Equal(expected, inner.Offset != Vector2.Zero ? "inner" : outer.Offset != Vector2.Zero ? "outer" : "none");
        window.Pass(3);
        Assert.Equal((0, 0), (inner.Velocity.X, outer.Velocity.Y));
    }

    [Fact]
    public void The_wheel_goes_on_in_the_outer_view_when_the_inner_one_is_at_its_end()
    {
        var inner = new ScrollView { Name = "inner", Place = Place.TopLeft(0, 0, 400, 300), Content = new Panel { Height = 400 } };
        var outer = Add(new ScrollView { Content = new Element { Height = 2000, Children = [inner] } });
        window.Frames(1);
        window.Scroll("inner", 1);
        Assert.Equal((100, 0), (inner.Offset.Y, outer.Offset.Y));
        window.Scroll("inner", 1);
        Assert.Equal((100, 120), (inner.Offset.Y, MathF.Round(outer.Offset.Y)));
    }

    [Fact]
    public void A_button_under_a_drag_is_not_clicked_and_the_bar_can_be_pulled()
    {
        var button = new PlainButton("Row");
        var view = Add(new ScrollView { Content = new Panel { Height = 2400, Children = [button] } });
        window.Frames(1);
        window.Grab("Row");
        window.Hover(100, 10);
        window.Release();
        Assert.Equal(0, button.Clicks);
        view.VerticalPosition = 1;
        window.Pass(3);

        window.Grab(392, 20);
        window.Hover(392, 390);
        window.Release();
        Assert.Equal(0, view.VerticalPosition, 0.01f);
    }

    [Fact]
    public void What_the_tab_key_reaches_is_scrolled_into_view()
    {
        var last = new Button { Place = Place.TopLeft(0, 2300, 200, 60) };
        var first = new Button { Place = Place.TopLeft(0, 0, 200, 60) };
        var view = Add(new ScrollView { Content = new Panel { Height = 2400, Children = [first, last] } });
        window.Frames(1);
        window.Key(Key.Tab);
        window.Key(Key.Tab);
        window.Pass(1);
        Assert.Equal(1960, view.Offset.Y, 1f);

        window.Key(Key.Tab, shift: true);
        window.Pass(1);
        Assert.Equal(0, view.Offset.Y, 1f);
    }

    [Theory]
    [InlineData(Key.Down, 120)]
    [InlineData(Key.PageDown, 360)]
    [InlineData(Key.End, 2000)]
    public void Keys_scroll_as_far_as_there_is_something(Key key, float offset)
    {
        var view = Add(Tall());
        window.Frames(1);
        Assert.False(view.KeyPressed(new KeyPress(Key.Up)));
        Assert.True(view.KeyPressed(new KeyPress(key)));
        window.Pass(1);
        Assert.Equal(offset, view.Offset.Y, 0.1f);
    }

    private static ScrollView Tall() => new() { Content = new Panel { Height = 2400 } };

    private ScrollView Add(ScrollView view)
    {
        view.Place = Place.TopLeft(0, 0, 400, 400);
        return window.Stage.Kept.Add(view);
    }

    /// <summary>Up is positive, and shows what lies further down.</summary>
    private void Drag(Vector2 way, bool release = true)
    {
        window.Grab(200, 200);
        window.Hover(200 + way.X, 200 - way.Y);
        if (!release) return;
        window.Stage.Pointer.Release();
        window.Frames(1);
    }
}
