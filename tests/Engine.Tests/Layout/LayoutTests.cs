using System.Numerics;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Nodes;
using Quendrix.Engine.Text;
using Quendrix.Harness;

namespace Quendrix.Engine.Tests.Layout;

public sealed class LayoutTests : IDisposable
{
    private readonly HeadlessWindow window = new();

    public void Dispose() => window.Dispose();

    /// <summary>Where boxes of 100 × 40, 60 × 80 and 40 × 20 stand in 400 × 300, from the upper left.</summary>
    public static TheoryData<Flow, string> Flows => new()
    {
        { new RowFlow { Spacing = 10 }, "0,130,100,40 110,110,60,80 180,140,40,20" },
        { new RowFlow { Horizontal = Align.End, Vertical = Align.Start, Padding = new(5, 7, 9, 11) }, "191,7,100,40 291,7,60,80 351,7,40,20" },
        { new RowFlow { Horizontal = Align.Center, Vertical = Align.Stretch }, "100,0,100,300 200,0,60,300 260,0,40,300" },
        { new ColumnFlow { Spacing = 10 }, "0,0,100,40 0,50,60,80 0,140,40,20" },
        { new ColumnFlow { Horizontal = Align.End, Vertical = Align.Center, Padding = new(20) }, "280,80,100,40 320,120,60,80 340,200,40,20" },
        { new GridFlow { Cell = new Vector2(150, 50), Spacing = 10, RowSpacing = 4 }, "0,0,150,50 160,0,150,50 0,54,150,50" },
        { new GridFlow { Cell = new Vector2(150, 50), Columns = 2, Horizontal = Align.Center }, "50,0,150,50 200,0,150,50 125,50,150,50" },
        { new BlockFlow { Columns = 3, Spacing = 20 }, "0,0,120,120 140,0,120,120 280,0,120,120" },
        {
            new BlockFlow { Columns = 3, Spacing = 20, SpanOf = static box => ((int)box.Width / 50, (int)box.Height / 40) },
            "0,0,260,120 280,0,120,260 0,140,120,120"
        },
        { new BlockFlow { Columns = 2, Proportion = 2, SpanOf = static box => ((int)box.Width / 20, 1) }, "0,0,400,100 0,100,400,100 0,200,400,100" },
        { new RowsFlow { Spacing = 10, Rows = [(90, 2), (55, 1)], HighRows = [(150, 1), (141, 2)] }, "0,0,100,180 110,0,60,180 0,190,40,110" },
        { new RowsFlow { Spacing = 10, Rows = [(90, 2), (55, 1)], HighRows = [(100, 1), (45, 2)] }, "0,0,100,200 0,210,60,90 70,210,40,90" },
    };

    [Theory]
    [MemberData(nameof(Flows))]
    public void Children_line_up(Flow flow, string expected)
    {
        var parent = Add(new Element
        {
            Place = Place.TopLeft(200, 100, 400, 300), Flow = flow, Children = [Box(100, 40), Box(60, 80), Box(40, 20)],
        });
        Assert.Equal(expected, string.Join(' ', parent.Children.Cast<Element>().Select(child => InParent(child, parent))));
    }

    [Fact]
    public void Growing_children_share_the_spare_room_and_know_it_at_once()
    {
        Element fixedOne, single, twice;
        var row = Add(new Row(spacing: 10, padding: new Insets(20))
        {
            Place = Place.TopLeft(100, 50, 500, 100),
            Children = [fixedOne = Box(100, 40), single = new Element { Grow = 1, Height = 60 }, twice = new Element { Grow = 2 }],
        });
        Assert.Equal((new Vector2(340f / 3, 60), 680f / 3), (single.ActualSize, twice.ActualSize.X));
        fixedOne.Active = false;
        Assert.Equal(300, twice.ActualSize.X);
        row.Width = 200;
        Assert.Equal(100, twice.ActualSize.X);
        twice.InFlow = false;
        Assert.Equal(160, single.ActualSize.X);
    }

    [Fact]
    public void Where_a_row_is_too_narrow_its_texts_give_way()
    {
        var text = new Label { Text = "A name that is much too long" };
        var box = Box(100, 40);
        Add(new Row(spacing: 10) { Place = Place.TopLeft(0, 0, 260, 60), Children = [text, new Element { Grow = 1 }, box] });
        Assert.Equal((140, 100), (text.ActualSize.X, box.ActualSize.X));
    }

    [Fact]
    public void A_card_is_as_high_as_what_flows_in_it()
    {
        var text = new Paragraph(letters: 60);
        var card = Add(new Column(spacing: 10, padding: new Insets(20))
        {
            Place = Place.Top(float.NaN, margin: 760),
            Children = [text, new Row { Children = [Box(50, 30), Box(50, 50)] }],
        });
        Assert.Equal(new Vector2(400, 20 + 40 + 10 + 50 + 20), card.ActualSize);
        text.Letters = 100;
        Assert.Equal(160, card.ActualSize.Y);
        Assert.Equal(540, card.WorldRect.YMax);
        card.Width = -1720;
        Assert.Equal(20 + 140 + 10 + 50 + 20, card.ActualSize.Y);
    }

    [Fact]
    public void Anchors_pivot_and_offsets_place_a_box()
    {
        var box = Add(new Element { Place = new Place(new(0.5f, 0), new(1, 1), new(0, 1), new(10, -20), new(-30, -40)) });
        Assert.Equal(new Rect(10, -540 + 20, 930, 1040), box.WorldRect);
        box.Pivot = new Vector2(1, 1);
        Assert.Equal((new Vector2(10, -20), new Rect(40, -540 + 20, 930, 1040)), (box.Position, box.WorldRect));
        box.WorldPosition = Vector2.Zero;
        Assert.Equal([new(-930, -1040), new(-930, 0), new(0, 0), new(0, -1040)], box.WorldCorners);
        window.Resize(1500, 1000);
        Assert.Equal(780, box.ActualSize.X);
    }

    [Theory]
    [InlineData(500, 250, 2160, 1080)]
    [InlineData(400, 300, 1440, 1080)]
    [InlineData(300, 600, 1440, 2880)]
    public void The_canvas_has_the_shape_of_the_window_and_room_for_a_page(int width, int height, float canvasWidth, float canvasHeight)
    {
        window.Resize(width, height);
        Assert.Equal(canvasWidth, window.Stage.CanvasSize.X, 0.01f);
        Assert.Equal(canvasHeight, window.Stage.CanvasSize.Y, 0.01f);
    }

    private T Add<T>(T element) where T : Node => window.Stage.Kept.Add(element);

    private static Element Box(float width, float height) => new() { Width = width, Height = height };

    private static string InParent(Element child, Element parent)
    {
        var (rect, outer) = (child.WorldRect, parent.WorldRect);
        return $"{rect.X - outer.X:0},{outer.YMax - rect.YMax:0},{rect.Width:0},{rect.Height:0}";
    }

    /// <summary>Breaks its lines at its width, with letters of 10 × 20.</summary>
    private sealed class Paragraph(int letters) : Element
    {
        public int Letters
        {
            get;
            set
            {
                field = value;
                InvalidateLayout();
            }
        } = letters;

        protected override float MeasureWidth() => Letters * 10;

        protected override float MeasureHeight(float width) => MathF.Ceiling(Letters * 10 / width) * 20;
    }
}
