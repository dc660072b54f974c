/*
 * Draws a round disc with a shirt number and keeps the player's ID, by which LiveMatchFieldArea
 * finds the disc again.
 */
using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Ui.Style;
using SkiaSharp;

namespace Quendrix.Game.Live.Older;

/// <summary>A player's disc, with his number in a colour that can be read on it.</summary>
internal sealed class LiveMatch2DPlayer : Panel
{
    public const float Measure = 40;

    private const float threshold = 0.53f;

    public LiveMatch2DPlayer(Guid id, int number, SKColor color)
    {
        (PlayerId, Fill, Radius) = (id, color, Measure / 2);
        var ink = grayscale(color) > threshold ? SKColors.Black : Ink.White;
        Add(new Label
        {
            Place = Place.Fill, Text = $"{number}", Style = Lettering.Small with { Color = ink }, TextAlign = Align.Center,
            VerticalAlign = Align.Center,
        });
    }

    public Guid PlayerId { get; }

    /// <summary>
    /// Brightness from 0 to 1, with green weighing most and alpha left out. Pure green gives 0.587,
    /// above the threshold, and gets black ink; pure red gives 0.299 and gets white.
    /// </summary>
    private static float grayscale(SKColor color) => (0.299f * color.Red + 0.587f * color.Green + 0.114f * color.Blue) / 255;
}
