using BenchmarkDotNet.Attributes;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Engine.Widgets;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Bench;

/// <summary>Scrolls a list up and down. A long one may cost no more than a short one.</summary>
[InProcess]
public class Lists : LongLists
{
    [Params(50, 2000)]
    public int Rows { get; set; }

    protected override Element MakeList() => new ListView<int>
    {
        Place = Place.Fill, RowHeight = 72, CreateRow = static () => new NumberRow(), Items = [.. Enumerable.Range(0, Rows)],
    };

    private sealed class NumberRow : Row, IListRow<int>
    {
        private readonly Label number = new() { Style = Lettering.Medium, Grow = 1 };

        public NumberRow() => Children = [number, new Stars { Value = 3 }, new Meter { Width = 200, Value = 0.7f }];

        public void Show(int item, int index) => number.Text = $"Player {item}";
    }
}
