using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using SkiaSharp;

namespace Quendrix.Game.Ui.Style;

/// <summary>A sentence that praises or warns, on the colour of what it means.</summary>
public class Remark : Panel
{
    /// <param name="isGood">Null: it only tells.</param>
    /// <param name="size">Of the letters.</param>
    public Remark(string text, bool? isGood = true, float size = 26)
    {
        var (fill, picture) = isGood switch { true => (Surface.Good, "thumb_up"), false => (Surface.Bad, "thumb_down"), null => (Surface.Foot, "info") };
        Fill = fill;
        Radius = 14;
        Flow = new RowFlow { Spacing = 14, Padding = new Insets(18, 10) };
        Children =
        [
            new Image { Width = size * 1.3f, Height = size * 1.3f, SpriteName = picture, Tint = isGood is null ? Ink.Soft : SKColors.White },
            new Label { Text = text, Style = Lettering.Body with { Size = size, LineHeight = 0.85f }, Wraps = true, Grow = 1, Width = 0 },
        ];
    }
}
