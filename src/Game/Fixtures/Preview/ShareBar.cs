using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Core;
using Quendrix.Game.Ui.Style;
using SkiaSharp;

namespace Quendrix.Game.Fixtures.Preview;

/// <summary>Shares a bar between two clubs in their colours.</summary>
internal sealed class ShareBar : Column
{
    private const float Least = 0.005f;

    /// <param name="name">What is compared.</param>
    public ShareBar(string name, float home, float away, SKColor homeColor, SKColor awayColor)
        : this(name, home + away > 0 ? home / (home + away) : 0.5f, homeColor, awayColor)
    {
    }

    /// <param name="share">Of the bar, for the home club.</param>
    /// <param name="figures">What stands at its ends in place of percentages.</param>
    public ShareBar(string name, float share, SKColor homeColor, SKColor awayColor, (string Home, string Away)? figures = null) : base(spacing: 8)
    {
        var (home, away) = figures ?? (share.FormatPercent1Point(), (1 - share).FormatPercent1Point());
        Children =
        [
            new Row
            {
                Children =
                [
                    new Label { Text = home, Style = Lettering.Strong }, new Gap(),
                    new Label { Text = name, Style = Lettering.Body with { Color = Ink.Soft } }, new Gap(),
                    new Label { Text = away, Style = Lettering.Strong },
                ],
            },
            new Panel
            {
                Height = 22, Radius = 11, Fill = awayColor, ClipsChildren = true,
                Children =
                [
                    new Panel { Fill = homeColor, Place = Part(Math.Clamp(share, Least, 1 - Least)) },
                    // A white club's part would be lost on the card.
                    new Panel { Place = Place.Fill, Radius = 11, BorderColor = Surface.Track, BorderWidth = 2 },
                ],
            },
        ];
    }

    private static Place Part(float share) => new(default, new(share, 1), new(0, 0.5f), default, default);
}
