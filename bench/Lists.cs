using BenchmarkDotNet.Attributes;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Engine.Widgets;
using Quendrix.Game.Ui.Style;
using Quendrix.Harness;
using SkiaSharp;

namespace Quendrix.Bench;

/// <summary>Scrolls a list up and down. A long one may cost no more than a short one.</summary>
[InProcess]
public class Lists
{
    private const float Step = 30;

    private readonly SKCanvas canvas = new(new SKBitmap(1920, 1080));
    private HeadlessWindow window = null!;
    private ListView<int> list = null!;
    private float step = Step;

    [Params(50, 2000)]
    public int Rows { get; set; }

    [GlobalSetup]
    public void Open()
    {
        window = new HeadlessWindow();
        list = window.Stage.Kept.Add(new ListView<int>
        {
            Place = Place.Fill, RowHeight = 72, CreateRow = static () => new NumberRow(), Items = [.. Enumerable.Range(0, Rows)],
        });
        window.Frames(1);
    }

    [Benchmark]
    public void Scroll()
    {
        if (list.VerticalPosition is <= 0 or >= 1) step = list.VerticalPosition >= 1 ? Step : -Step;
        list.Offset += new System.Numerics.Vector2(0, step);
        window.Frames(1);
        window.Stage.Picture.Draw(canvas);
    }

    [GlobalCleanup]
    public void Close() => window.Dispose();

    private sealed class NumberRow : Row, IListRow<int>
    {
        private readonly Label number = new() { Style = Lettering.Medium, Grow = 1 };

        public NumberRow() => Children = [number, new Stars { Value = 3 }, new Meter { Width = 200, Value = 0.7f }];

        public void Show(int item, int index) => number.Text = $"Player {item}";
    }
}
