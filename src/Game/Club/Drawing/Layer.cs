using Quendrix.Engine.Drawing;
using SkiaSharp;

namespace Quendrix.Game.Club.Drawing;

/// <summary>A coloured part of an emblem or a jersey: an outline as in SVG, or a symbol by its name.</summary>
internal sealed record Layer(string Source, Fill Fill)
{
    /// <summary>What has an edge stands out, so that light falls on it from above.</summary>
    private static readonly Fill Relief = new(0x30FFFFFF, 0x2C000000);

    public Layer(string source, SKColor color) : this(source, (Fill)color)
    {
    }

    /// <summary>The square that a symbol fills; without one the source is an outline.</summary>
    public SKRect? Square { get; private init; }

    /// <summary>Set: only a line along the outline is drawn.</summary>
    public float LineWidth { get; init; }

    /// <summary>A line around it that sets it off from its ground.</summary>
    public SKColor Edge { get; init; }

    public float EdgeWidth { get; init; } = 7;

    public static Layer Symbol(string name, Fill fill, float x, float y, float size) =>
        new(name, fill) { Square = new SKRect(x - size / 2, y - size / 2, x + size / 2, y + size / 2) };

    public void Draw(ArtBrush brush)
    {
        using var outline = Square is { } square ? Symbols.Load(Source, square) : SKPath.ParseSvgPathData(Source);
        if (Edge.Alpha > 0) brush.Grown(outline, Edge, 2 * EdgeWidth);
        if (LineWidth > 0) brush.Line(outline, Fill, LineWidth);
        else brush.Fill(outline, Fill);
        if (Edge.Alpha > 0) brush.Fill(outline, Relief);
    }
}
