using System.Numerics;
using Quendrix.Engine;
using SkiaSharp;

namespace Quendrix.Game.Live.Field;

/// <summary>
/// The ball above its shadow. The higher it flies, the further it is from its shadow, the larger it gets, and the fainter the shadow.
/// </summary>
public sealed class BallSprite : FieldSprite
{
    /// <summary>Heights of a ball in a hand and on the ground.</summary>
    public const float BallHandLevel = 1;
    public const float BallGroundLevel = 0;

    private const float maxHeight = 6;
    private const float maxScale = 1;
    private const float Radius = 0.11f;

    /// <summary>The ball's way from its shadow on the screen, for each unit of height.</summary>
    private static readonly Vector2 directionView = new(-0.035f, 0.07f);

    private static readonly SoftSpot Shadow = new(0x90000000);
    private static readonly SKPaint Leather = new() { IsAntialias = true, Color = 0xFFC62828 };
    private static readonly SKPaint Shine = new() { IsAntialias = true, Color = 0xB0FFB3A8 };
    private static readonly SKPaint Edge = new() { IsAntialias = true, Color = 0x90600E0E, Style = SKPaintStyle.Stroke };

    private readonly Queue<BallHop> hops = [];
    private float hopSeconds;
    private Vector2 position;

    public float Height { get; private set; }

    /// <summary>Who carries the ball, which stays where it is seen when he takes or leaves it.</summary>
    public PlayerSprite? Holder
    {
        get;
        set
        {
            position = Position - (value?.Position ?? Vector2.Zero);
            field = value;
        }
    }

    public override Vector2 Position
    {
        get => position + (Holder?.Position ?? Vector2.Zero);
        set => position = value - (Holder?.Position ?? Vector2.Zero);
    }

    /// <summary>Lies still at this height.</summary>
    public void SetHeight(float height)
    {
        hops.Clear();
        Height = height;
    }

    /// <summary>Rises and falls as told, in place of what it did before.</summary>
    public void Bounce(IEnumerable<BallHop> steps)
    {
        hops.Clear();
        hopSeconds = 0;
        foreach (var step in steps) hops.Enqueue(step);
    }

    public void EachFrame(float seconds)
    {
        hopSeconds += seconds;
        while (hops.TryPeek(out var hop))
        {
            Height = hop.HeightAt(hopSeconds);
            if (hopSeconds < hop.Seconds) return;
            hopSeconds -= hop.Seconds;
            hops.Dequeue();
        }
    }

    public override void Draw(SKCanvas canvas, Vector2 middle, float unit)
    {
        var rise = Math.Clamp(Height, 0, maxHeight);
        var lift = rise / maxHeight;
        var shadow = Radius * unit * 1.7f;
        Stage.Current.Picture.Kept.DrawGliding(canvas, Shadow,
            SKRect.Create(middle.X - shadow, middle.Y - shadow, 2 * shadow, 2 * shadow), Opacity * float.Lerp(1, 0.2f, lift));

        var ball = middle + directionView * new Vector2(1, -1) * rise * unit;
        var radius = Radius * unit * (1 + lift * maxScale);
        Edge.StrokeWidth = radius * 0.15f;
        foreach (var paint in (ReadOnlySpan<SKPaint>)[Leather, Shine, Edge])
        {
            var color = paint.Color;
            paint.Color = color.WithAlpha((byte)(color.Alpha * Opacity));
            if (paint == Shine) canvas.DrawCircle(ball.X - radius * 0.3f, ball.Y - radius * 0.35f, radius * 0.32f, paint);
            else canvas.DrawCircle(ball.X, ball.Y, radius, paint);
            paint.Color = color;
        }
    }
}
