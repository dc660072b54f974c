using System.Numerics;
using SkiaSharp;

namespace Quendrix.Game.Ground.Scene;

/// <summary>What is painted on the floor, in metres: x to the east, y to the north. Later pieces lie on earlier ones.</summary>
internal sealed class Plan
{
    private readonly List<(SKPath Path, SKPaint Paint)> pieces = [];

    /// <summary>Where what is added next lies, and how it is turned.</summary>
    public Matrix4x4 Place { get; set; } = Matrix4x4.Identity;

    public void Fill(SKColor color, params ReadOnlySpan<Vector2> corners) =>
        Add(Through(corners, isClosed: true), new SKPaint { Color = color });

    /// <summary>By its middle, width and depth.</summary>
    public void Rect(SKColor color, float x, float y, float width, float depth)
    {
        using var path = new SKPathBuilder();
        path.AddRect(new SKRect(x - width / 2, y - depth / 2, x + width / 2, y + depth / 2));
        Add(path.Detach(), new SKPaint { Color = color });
    }

    public void Oval(SKColor color, float x, float y, float radiusX, float radiusY, float line = 0, float[]? dashes = null)
    {
        using var path = new SKPathBuilder();
        path.AddOval(new SKRect(x - radiusX, y - radiusY, x + radiusX, y + radiusY));
        Add(path.Detach(), Pen(color, line, dashes));
    }

    public void Line(SKColor color, float width, params ReadOnlySpan<Vector2> points) =>
        Add(Through(points, isClosed: false), Pen(color, width));

    /// <summary>A smooth line through all points.</summary>
    public void Curve(SKColor color, float width, Vector2[] points, float[]? dashes = null)
    {
        using var path = new SKPathBuilder();
        path.MoveTo(points[0].X, points[0].Y);
        for (var i = 0; i + 1 < points.Length; i++)
        {
            var (a, b) = (points[i], points[i + 1]);
            var (before, after) = (points[Math.Max(0, i - 1)], points[Math.Min(points.Length - 1, i + 2)]);
            var (c, d) = (a + (b - before) / 6, b - (after - a) / 6);
            path.CubicTo(c.X, c.Y, d.X, d.Y, b.X, b.Y);
        }
        Add(path.Detach(), Pen(color, width, dashes));
    }

    public void Draw(SKCanvas canvas)
    {
        foreach (var (path, paint) in pieces) canvas.DrawPath(path, paint);
    }

    private static SKPaint Pen(SKColor color, float width, float[]? dashes = null) => new()
    {
        Color = color, IsStroke = width > 0, StrokeWidth = width, StrokeJoin = SKStrokeJoin.Round,
        PathEffect = dashes is null ? null : SKPathEffect.CreateDash(dashes, 0),
    };

    private static SKPath Through(ReadOnlySpan<Vector2> points, bool isClosed)
    {
        using var path = new SKPathBuilder();
        path.MoveTo(points[0].X, points[0].Y);
        foreach (var point in points[1..]) path.LineTo(point.X, point.Y);
        if (isClosed) path.Close();
        return path.Detach();
    }

    /// <summary>Lines become areas here, so that they keep their width however the floor is looked at.</summary>
    private void Add(SKPath path, SKPaint paint)
    {
        paint.IsAntialias = true;
        if (paint.IsStroke)
        {
            path = paint.GetFillPath(path, 8)!;
            paint.IsStroke = false;
            paint.PathEffect = null;
        }
        var (x, y, at) = (Vector3.TransformNormal(Vector3.UnitX, Place), Vector3.TransformNormal(Vector3.UnitZ, Place), Place.Translation);
        path.Transform(new SKMatrix(x.X, y.X, at.X, x.Z, y.Z, at.Z, 0, 0, 1));
        pieces.Add((path, paint));
    }
}
