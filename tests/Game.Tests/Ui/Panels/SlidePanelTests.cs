using System.Numerics;
using Quendrix.Engine.Drawing;
using Quendrix.Engine.Input;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Engine.Widgets;
using Quendrix.Game.Ui.Panels;
using Quendrix.Game.Ui.Popups;
using Quendrix.Game.Ui.Scenes;
using Quendrix.Game.Ui.Style;
using static Quendrix.Game.Ui.Panels.SlidePanelBehavior;

namespace Quendrix.Game.Tests.Ui.Panels;

public sealed class SlidePanelTests : IDisposable
{
    private readonly List<bool> told = [];
    private readonly UiWindow window = new();
    private int presses;

    public void Dispose() => window.Dispose();

    public static TheoryData<Side, Vector2, Vector2> Sides => new()
    {
        { Side.Left, new(5, 540), new(450, 0) },
        { Side.Right, new(1915, 540), new(-450, 0) },
        { Side.Top, new(960, 5), new(0, 450) },
        { Side.Bottom, new(960, 1075), new(0, -450) },
    };

    [Theory]
    [MemberData(nameof(Sides))]
    public void It_is_pulled_out_of_its_edge_and_pushed_back(Side side, Vector2 start, Vector2 way)
    {
        var panel = Show(new SlidePanelBehavior(side, 600) { EdgeWidth = 20, Content = Contents() });
        Assert.False(window.Shows("Notes"));
        Drag(start, way);
        Assert.True(panel.IsOpen && window.Shows("Notes"));
        Assert.Equal(600, side is Side.Left or Side.Right ? panel.Content.ActualSize.X : panel.Content.ActualSize.Y);
        // Not far enough.
        Drag(start + way, -way / 2);
        Assert.True(panel.IsOpen);
        Drag(start + way, -way);
        Assert.False(panel.IsOpen || window.Shows("Notes"));
        Assert.Equal([true, false], told);
    }

    [Fact]
    public void While_it_is_open_a_press_beside_it_or_escape_closes_it_and_does_nothing_else()
    {
        var panel = Show(new SlidePanelBehavior(Side.Right, 600) { Content = Contents() });
        window.Press("Buy");
        window.Press("Open");
        window.Press(300, 300);
        Assert.Equal((false, 1), (panel.IsOpen, presses));
        window.Press("Open");
        window.Key(Key.Escape);
        Assert.False(panel.IsOpen || window.Shows<QuitConfirmationPopup>());
        window.Press("Open");
        window.Popups.Show(new RemovePopup(static () => { }));
        window.Pass(0.5f);
        window.Key(Key.Escape);
        Assert.True(panel.IsOpen);
        Assert.False(window.Shows<RemovePopup>());
        panel.IsLocked = true;
        window.Press(300, 300);
        Assert.True(panel.IsOpen);
    }

    [Fact]
    public void A_flick_is_enough_and_a_list_in_it_still_scrolls()
    {
        var list = new ScrollView { Grow = 1, Content = new Panel { Height = 3000 } };
        var panel = Show(new SlidePanelBehavior(Side.Right, 600) { Content = new Column { Children = [list] } });
        panel.Open();
        window.Pass(0.5f);
        Drag(new(1600, 900), new(0, -300));
        Assert.True(panel.IsOpen && list.Offset.Y > 200);
        Drag(new(1400, 500), new(130, 0), pause: 0);
        Assert.False(panel.IsOpen);
    }

    [Fact]
    public void Some_of_it_can_stay_in_sight_and_the_page_in_use()
    {
        var handle = new IconButton("back");
        var panel = Show(new SlidePanelBehavior(Side.Right, 900) { Peek = 300, HasOverlay = false, Handle = handle, Content = Contents() });
        handle.Clicked.Add(panel.Toggle);
        Assert.Equal(1620, panel.Content.WorldRect.X + 960);
        window.Press("Buy");
        window.Press("back");
        Assert.Equal(1020, panel.Content.WorldRect.X + 960);
        Assert.Equal(1020, handle.WorldRect.XMax + 960);
        window.Press("Buy");
        Assert.Equal(2, presses);
        Drag(new(1000, 540), new(400, 0));
        Assert.False(panel.IsOpen);
    }

    [Fact]
    public void A_double_click_opens_it_once()
    {
        var panel = Show(new SlidePanelBehavior(Side.Left, 600) { Content = Contents() });
        panel.Toggle();
        window.Pass(0.15f);
        panel.Toggle();
        window.Pass(0.5f);
        Assert.True(panel.IsOpen);
        panel.Toggle();
        Assert.False(panel.IsOpen);
    }

    private static Panel Contents() => new() { Fill = Surface.Card, Children = [new Label { Text = "Notes" }] };

    private SlidePanelBehavior Show(SlidePanelBehavior panel)
    {
        panel.OnStartTransition.Add(told.Add);
        window.Stage.Scenes.Active!.Add(new Element
        {
            Place = Place.Fill,
            Children =
            [
                new TextButton("Buy", () => presses++) { Place = Place.TopLeft(200, 270, 200, 60) },
                new TextButton("Open", panel.Open) { Place = Place.TopLeft(200, 400, 200, 60) },
                panel,
            ],
        });
        window.Frames(1);
        return panel;
    }

    /// <param name="start">In a picture 1080 high, with y down; so is the way.</param>
    /// <param name="pause">Seconds before letting go; without it, it is a flick.</param>
    private void Drag(Vector2 start, Vector2 way, float pause = 0.3f)
    {
        window.Grab(start.X, start.Y);
        window.Hover(start.X + way.X, start.Y + way.Y);
        window.Pass(pause);
        window.Release();
    }
}
