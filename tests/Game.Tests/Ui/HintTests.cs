using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Ui.Hints;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Tests.Ui;

public sealed class HintTests
{
    [Theory]
    [InlineData(0.5f, 0.5f, "All that it can do")]
    [InlineData(0, 1, "All that it can do")]
    [InlineData(1, 0, "All that it can do")]
    [InlineData(0.5f, 0.5f, "No")]
    public void Whoever_rests_on_a_thing_learns_more_about_it(float x, float y, string more)
    {
        using var window = new UiWindow(() => new Explained(more) { Name = "thing", Place = Place.At(x, y, 80, 80), Fill = Surface.Green });
        window.Hover("thing");
        Assert.False(window.Shows(more));
        window.Pass(0.6f);
        var text = window.Find<Label>(more).WorldRect;
        Assert.Equal(text, text.Common(new Rect(-960, -540, 1920, 1080)));
        Assert.True(text.Common(window.Find<Explained>().WorldRect).Height < 0);
        window.Hover(400, 300);
        Assert.False(window.Shows(more));
    }

    private sealed class Explained(string more) : Engine.Drawing.Panel, IExplained
    {
        public Element Explain() => HintBubble.Text(more);
    }
}
