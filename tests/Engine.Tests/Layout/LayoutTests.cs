using System.Numerics;
using Quendrix.Engine.Layout;
using Quendrix.Harness;

namespace Quendrix.Engine.Tests.Layout;

public sealed class LayoutTests : IDisposable
{
    private readonly HeadlessWindow window = new();

    public void Dispose() => window.Dispose();

    [Fact]
    public void Rows_share_their_spare_width_and_know_it_at_once()
    {
        Element left, right;
        var row = window.Stage.Kept.Add(new Row(spacing: 10, padding: new Insets(20))
        {
            Place = Place.TopLeft(100, 50, 500, 100),
            Children = [left = new Element { Width = 100, Height = 40 }, right = new Element { Grow = 1, Height = 60 }],
        });
        Assert.Equal(new Vector2(350, 60), right.ActualSize);
        Assert.Equal(new Rect(-960 + 120, 540 - 50 - 70, 100, 40), left.WorldRect);

        left.Active = false;
        Assert.Equal(460, right.ActualSize.X);
        row.Width = 300;
        Assert.Equal(260, right.ActualSize.X);
    }
}
