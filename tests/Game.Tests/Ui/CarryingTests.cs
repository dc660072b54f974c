using Quendrix.Engine.Input;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Ui.Carrying;
using Quendrix.Game.Ui.Scrolling;
using Quendrix.Game.Ui.Style;
using SkiaSharp;

namespace Quendrix.Game.Tests.Ui;

/// <summary>Numbers are carried from a long list to four places beside it; three of them take no odd ones.</summary>
public sealed class CarryingTests : IDisposable
{
    /// <summary>Edges of shapes come out a little different where only a part of them is drawn.</summary>
    private const int Rounding = 3;

    private readonly UiWindow window;
    private readonly List<string> log = [];

    public CarryingTests()
    {
        window = new UiWindow(() => new Card { Place = Place.TopLeft(32, 32, 1000, 700), Body = [NewArea()] });
        window.Frames(2);
    }

    public void Dispose() => window.Dispose();

    [Fact]
    public void The_picture_follows_the_pointer_in_the_same_frame()
    {
        window.Grab("Number 2");
        window.Pass(0.3f);
        window.Stage.Pointer.Move(new(700, 500));
        window.Frames(1);
        Assert.Equal(window.Stage.Pointer.WorldPosition, window.Find<Label>("in hand 2").WorldRect.Center);
    }

    [Fact]
    public void It_leaves_no_trace_on_the_screen()
    {
        using var screen = new SKBitmap(1920, 1080);
        using var canvas = new SKCanvas(screen);
        window.Grab("Number 3");
        window.Pass(0.5f);
        window.Stage.Picture.Draw(canvas);
        for (var step = 0; step < 20; step++)
        {
            window.Stage.Pointer.Move(new(300 + 40 * step, 900 - 30 * step));
            window.Frames(1);
            window.Stage.Picture.Draw(canvas, isOverLast: true);
        }
        using var anew = window.Snapshot();
        Assert.InRange(anew.Bytes.Zip(screen.Bytes, static (one, other) => Math.Abs(one - other)).Max(), 0, Rounding);
    }

    [Fact]
    public void Allowed_places_light_up_and_take_it()
    {
        window.Grab("Number 2");
        window.Pass(0.3f);
        window.Hover("Place 1");
        window.Picture("carrying");
        Assert.Equal([CarryMark.Allowed, CarryMark.Aimed, CarryMark.Allowed, CarryMark.Allowed], Marks());
        window.Release();
        Assert.Equal(["2 to -1"], log);
        Assert.Equal([CarryMark.None, CarryMark.None, CarryMark.None, CarryMark.None], Marks());
        Assert.False(window.Shows("in hand"));
    }

    [Fact]
    public void Others_say_why_not_and_it_flies_back()
    {
        window.Grab("Number 3");
        window.Pass(0.3f);
        window.Hover("Place 1");
        window.Picture("carrying-refused");
        Assert.True(window.Shows("Even ones only"));
        window.Stage.Pointer.Release();
        window.Frames(5);
        Assert.True(window.Shows("in hand 3"));
        window.Pass(0.3f);
        Assert.False(window.Shows("in hand 3"));
        Assert.Empty(log);
    }

    [Fact]
    public void Keys_carry_it_past_the_places_that_refuse_it()
    {
        FocusOn("Number 3");
        window.Key(Key.Space);
        window.Key(Key.Right);
        window.Picture("carrying-by-keys");
        window.Key(Key.Enter);
        Assert.Equal(["3 to 0"], log);
    }

    [Fact]
    public void Keys_reach_places_that_have_to_be_scrolled_to()
    {
        FocusOn("Number 3");
        window.Key(Key.Enter);
        for (var i = 0; i < 3; i++) window.Key(Key.Down);
        window.Key(Key.Space);
        Assert.Equal(["3 to 60"], log);
        Assert.True(window.Shows("Number 60"));
    }

    [Fact]
    public void Escape_puts_it_back()
    {
        FocusOn("Number 3");
        window.Key(Key.Space);
        window.Key(Key.Right);
        window.Key(Key.Escape);
        Assert.Empty(log);
        Assert.False(window.Shows("in hand"));
        window.Grab("Number 2");
        window.Pass(0.3f);
        window.Hover("Place 1");
        window.Key(Key.Escape);
        window.Release();
        Assert.Empty(log);
    }

    private CarrySpot[] Spots() => [.. Enumerable.Range(0, 4).Select(place => window.Find<CarrySpot>($"Place {place}"))];

    private CarryMark[] Marks() => [.. Spots().Select(static spot => spot.Mark)];

    private void FocusOn(string text) => window.Stage.Keyboard.FocusByKeys(window.Find<CarrySpot>(text));

    /// <summary>Rows have the numbers from 1, the places 0 and below. Rows change with every twentieth one.</summary>
    [Fact]
    public void Pages_can_be_turned_again_when_what_was_held_on_one_is_gone()
    {
        using var paged = new UiWindow(() => new ScrollRectSnap { Pages = [NewArea(), new Element()] });
        paged.Frames(2);
        paged.Grab("Number 2");
        Assert.True(paged.Find<ScrollRectSnap>().IsLocked);
        paged.Find<Table<int>>().Items = [];
        paged.Release();
        Assert.False(paged.Find<ScrollRectSnap>().IsLocked);
    }

    private CarryArea<int> NewArea()
    {
        var list = new Table<int>(new TableColumn<int>("Number", 0, static number => $"Number {number}"))
        {
            Items = [.. Enumerable.Range(1, 100)], SpotOf = static number => number,
        };
        var places = Enumerable.Range(0, 4).Select(static place => new CarrySpot
        {
            Spot = -place, IsVacant = true, Width = 300, Height = 100, Fill = Surface.Tab, Radius = 16, Flow = new RowFlow { Horizontal = Align.Center },
            Children = [new Label { Text = $"Place {place}", Style = Lettering.Body }],
        });
        return new CarryArea<int>
        {
            Grow = 1, Flow = new RowFlow { Vertical = Align.Stretch, Spacing = 40 },
            Children = [list, new Column(20, new Insets(40)) { Children = [.. places] }],
            Refusal = static (from, to) => to > 0 ? to % 20 == 0 ? null : "" : to < 0 && from % 2 > 0 ? "Even ones only" : null,
            Carried = (from, to) => log.Add($"{from} to {to}"),
            Picture = static number => new Badge { Text = $"in hand {number}", Color = Surface.Green },
        };
    }
}
