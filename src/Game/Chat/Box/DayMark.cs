using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Ui.Style;
using SkiaSharp;

namespace Quendrix.Game.Chat.Box;

/// <summary>The day on which what stands below it was said.</summary>
internal sealed class DayMark : Row
{
    private readonly Label label = new() { Style = Lettering.Small };

    public DayMark() : base(align: Align.Center) =>
        Add(new Panel
        {
            Height = 38, Radius = 19, Fill = new SKColor(0xFFC8D2CD), CatchesPointer = false, Flow = new RowFlow { Padding = new Insets(20, 0) },
            Children = [label],
        });

    public string Text
    {
        set => label.Text = value;
    }
}
