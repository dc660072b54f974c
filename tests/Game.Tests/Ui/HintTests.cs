using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Ui.Hints;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Tests.Ui;

public sealed class HintTests
{
    [Theory]
    [InlineData(0.5f, 0.5f)]
    [InlineData(0, 1)]
    [InlineData(1, 0)]
    public void Whoever_rests_on_a_thing_learns_more_about_it(float x, float y)
    {
        using var window = new UiWindow(() => new Explained { Name = "thing", Place = Place.At(x, y, 80, 80), Fill = Surface.Green });
        window.Hover("thing");
        Assert.False(window.Shows("All that it can do"));
        window.Pass(0.6f);
        var text = window.Find<Label>("All that it can do").WorldRect;
        Assert.Equal(text, text.Common(new Rect(-960, -540, 1920, 1080)));
        Assert.True(text.Common(window.Find<Explained>().WorldRect).Height < 0);
        window.Hover(400, 300);
        Assert.False(window.Shows("All that it can do"));
    }

    private sealed class Explained : Engine.Drawing.Panel, IExplained
    {
        public Element Explain() => HintBubble.Text("All that it can do");
    }
}
