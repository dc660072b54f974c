using Quendrix.Engine.Drawing;
using Quendrix.Game.Club.Drawing;
using SkiaSharp;

namespace Quendrix.Game.Club.Trophies;

/// <summary>Coloured shapes with a white edge around all of them, as if cut out of paper.</summary>
/// <param name="shapes">From the lowest to the highest, as in SVG.</param>
internal sealed class PaperSprite(object subject, params (string Outline, Fill Fill)[] shapes) : BoxSprite(subject)
{
    private const float EdgeWidth = 18;

    private static readonly SKColor Shadow = 0x70000000;

    protected override void Paint(ArtBrush brush)
    {
        var outlines = shapes.Select(static shape => SKPath.ParseSvgPathData(shape.Outline)).ToArray();
        foreach (var outline in outlines) brush.Grown(outline, Shadow, EdgeWidth + 6);
        foreach (var outline in outlines) brush.Grown(outline, SKColors.White, EdgeWidth);
        foreach (var (outline, (_, fill)) in outlines.Zip(shapes)) brush.Fill(outline, fill);
        foreach (var outline in outlines) outline.Dispose();
    }
}
