using SkiaSharp;

namespace Quendrix.Engine.Drawing;

/// <summary>The radii of a panel's corners. A plain number rounds all of them.</summary>
public readonly record struct Corners(float TopLeft, float TopRight, float BottomRight, float BottomLeft)
{
    private static readonly ThreadLocal<SKRoundRect> LastShape = new(static () => new SKRoundRect());

    public static implicit operator Corners(float radius) => new(radius, radius, radius, radius);

    public static Corners Top(float radius) => new(radius, radius, 0, 0);

    public static Corners Bottom(float radius) => new(0, 0, radius, radius);

    public static Corners Left(float radius) => new(radius, 0, 0, radius);

    public static Corners Right(float radius) => new(0, radius, radius, 0);

    public float Largest => Math.Max(Math.Max(TopLeft, TopRight), Math.Max(BottomRight, BottomLeft));

    /// <summary>The corners of a shape whose edges lie further out, or further in when negative.</summary>
    public Corners Grown(float distance) =>
        new(Grown(TopLeft, distance), Grown(TopRight, distance), Grown(BottomRight, distance), Grown(BottomLeft, distance));

    /// <summary>Draw with it at once: the thread's next one replaces it.</summary>
    internal SKRoundRect Shape(SKRect rect)
    {
        var shape = LastShape.Value!;
        Shape(shape, rect);
        return shape;
    }

    internal void Shape(SKRoundRect shape, SKRect rect) => shape.SetRectRadii(rect,
    [
        new SKPoint(TopLeft, TopLeft), new SKPoint(TopRight, TopRight), new SKPoint(BottomRight, BottomRight), new SKPoint(BottomLeft, BottomLeft),
    ]);

    private static float Grown(float radius, float distance) => radius <= 0 ? 0 : Math.Max(0, radius + distance);
}
