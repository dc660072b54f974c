using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Club.Cabinet;

/// <summary>Something that was won, on its block of wood.</summary>
internal sealed class PodiumStep : PictureButton
{
    private const float HighestBlock = 146;
    private const float LowestBlock = 84;

    private static readonly Fill Wood = new(0xFF9A6844, 0xFF5A3723);
    private static readonly Fill Brass = new(0xFFFFD866, 0xFFD9A02B);

    /// <param name="rank">From 0, which stands highest.</param>
    public PodiumStep(int rank, Element picture, string name, string note, float size)
    {
        Flow = new ColumnFlow { Spacing = -6 };
        (Picture, picture.Place, picture.IgnoresPointer) = (picture, Place.Fill, true);
        Add(new Stand(highest: size * (rank == 0 ? 196 : 160 - 8 * Math.Min(rank, 4))) { Children = [picture] });
        Add(new Panel
        {
            Height = Math.Max(LowestBlock, size * (HighestBlock - 16 * rank)), Fill = Wood, BorderColor = 0x30000000, BorderWidth = 1, IgnoresPointer = true,
            Flow = new ColumnFlow { Vertical = Align.Center, Padding = new Insets(5, 8, 5, 0) },
            Children =
            [
                new Panel { InFlow = false, Place = Place.Top(6), Fill = Brass },
                Text(name, Lettering.Strong with { Size = size < 1 ? 20 : 23, Color = Ink.White, LineHeight = 0.85f }, lines: 2),
                Text(note, Lettering.Small with { Color = 0xFFF3DFC4 }, lines: 1),
            ],
        });
    }

    protected override Element Picture { get; }

    /// <summary>A single word gets smaller in place of being broken.</summary>
    private static Label Text(string text, TextStyle style, int lines)
    {
        var label = new Label
        {
            Text = text, Active = text.Length > 0, Style = style, MaxLines = lines, SmallestSize = Lettering.Smallest, TextAlign = Align.Center,
        };
        label.Wraps = lines > 1 && label.HasSeveralWords;
        return label;
    }

    /// <summary>A square that is no wider than the step, so that what is shown in it doesn't float above.</summary>
    private sealed class Stand : Element
    {
        private readonly float highest;

        public Stand(float highest)
        {
            this.highest = highest;
            CatchesPointer = false;
        }

        protected override float MeasureHeight(float width) => Math.Min(width, highest);
    }
}
