using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Squad.Fielding;
using Quendrix.Game.Ui.Style;
using SkiaSharp;

namespace Quendrix.Game.Fixtures.Preview;

/// <summary>Where a club's players stand on the field.</summary>
internal sealed class PreviewFormation : Column
{
    private const float FieldHeight = 268;
    private const float DiscSize = 26;

    public PreviewFormation(string club, IEnumerable<string> positions, SKColor color) : base(spacing: 10, horizontal: Align.Center)
    {
        (Width, Grow) = (0, 1);
        Children =
        [
            new CricketField
            {
                Width = FieldHeight * CricketField.Proportion, Height = FieldHeight, CatchesPointer = false,
                Children = [.. positions.Select(position => Disc(position, color))],
            },
            new Label { Text = club, Style = Lettering.Note, SmallestSize = Lettering.Smallest },
        ];
    }

    private static Panel Disc(string position, SKColor color) => new()
    {
        Place = CricketField.PlaceOf(position, DiscSize, DiscSize),
        Look = new PanelLook { Fill = color, Radius = DiscSize / 2, BorderColor = Ink.White, BorderWidth = 3 },
    };
}
