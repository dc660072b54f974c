using System.Numerics;

namespace Quendrix.Engine.Layout;

/// <summary>A rectangle with y up. Its left and bottom edges are inside, the others not.</summary>
public readonly record struct Rect(float X, float Y, float Width, float Height)
{
    public float XMax => X + Width;

    public float YMax => Y + Height;

    public Vector2 Position => new(X, Y);

    public Vector2 Size => new(Width, Height);

    public Vector2 Center => new(X + Width / 2, Y + Height / 2);

    public bool Contains(Vector2 point) => point.X >= X && point.X < XMax && point.Y >= Y && point.Y < YMax;

    public bool Overlaps(Rect other) => other.X < XMax && other.XMax > X && other.Y < YMax && other.YMax > Y;

    /// <summary>What both have in common; its size isn't positive when that is nothing.</summary>
    public Rect Common(Rect other)
    {
        var (min, max) = (Vector2.Max(Position, other.Position), Vector2.Min(Position + Size, other.Position + other.Size));
        return new Rect(min.X, min.Y, max.X - min.X, max.Y - min.Y);
    }

    /// <summary>How much of one lies under the other.</summary>
    public float CommonArea(Rect other) => Common(other) is { Width: > 0, Height: > 0 } both ? both.Width * both.Height : 0;

    /// <summary>The smallest rectangle around some points.</summary>
    public static Rect Around(params ReadOnlySpan<Vector2> points)
    {
        var (min, max) = (points[0], points[0]);
        foreach (var point in points)
        {
            min = Vector2.Min(min, point);
            max = Vector2.Max(max, point);
        }
        return new Rect(min.X, min.Y, max.X - min.X, max.Y - min.Y);
    }
}
