using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;

namespace Quendrix.Game.Ui.Style;

/// <summary>A sentence that praises or warns.</summary>
public sealed class Remark : Panel
{
    public Remark(string text, bool isGood = true)
    {
        Fill = isGood ? Surface.Good : Surface.Bad;
        Radius = 14;
        Flow = new RowFlow { Spacing = 14, Padding = new Insets(18, 12) };
        Add(new Image { Width = 32, Height = 32, SpriteName = isGood ? "good" : "bad" });
        Add(new Label { Text = text, Style = Lettering.Body, Grow = 1, Wraps = true });
    }
}
