using System.Numerics;
using SkiaSharp;

namespace Quendrix.Game.Live.Field;

/// <summary>Shows for a moment where the ball came from, so that the eye doesn't lose it.</summary>
internal sealed class BallTail
{
    private const float Seconds = 0.25f;

    private static readonly SKPaint Paint = new() { IsAntialias = true };

    /// <summary>The oldest first.</summary>
    private readonly Queue<(Vector2 Place, float Time)> places = [];
    private float time;

    public void Clear() => places.Clear();

    public void Follow(Vector2 place, float seconds)
    {
        time += seconds;
        places.Enqueue((place, time));
        while (places.Peek().Time < time - Seconds) places.Dequeue();
    }

    /// <param name="origin">What the canvas counts from.</param>
    public void Draw(SKCanvas canvas, Vector2 origin, float width, float opacity)
    {
        if (places.Count < 2) return;
        var way = places.Select(place => place.Place - origin).ToArray();
        using var builder = new SKPathBuilder();
        builder.MoveTo(way[0].X, way[0].Y);
        for (var i = 1; i < way.Length; i++) LineTo(i, side: 1);
        for (var i = way.Length - 1; i > 0; i--) LineTo(i, side: -1);
        builder.Close();
        using var path = builder.Detach();
        Paint.Color = SKColors.White.WithAlpha((byte)(110 * opacity));
        canvas.DrawPath(path, Paint);

        void LineTo(int i, int side)
        {
            var step = way[i] - way[i - 1];
            if (step == Vector2.Zero) return;
            var edge = way[i] + Vector2.Normalize(new Vector2(-step.Y, step.X)) * (side * width * i / way.Length);
            builder.LineTo(edge.X, edge.Y);
        }
    }
}
