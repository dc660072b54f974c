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
    private const float Radius = 0.105f;

    /// <summary>How far the ball is seen from its shadow, for each unit of height.</summary>
    private static readonly Vector2 directionView = new(-0.035f, 0.07f);

    private static readonly SoftSpot Shadow = new(0xA0000000);

    private readonly Queue<BallHop> hops = [];
    private readonly BallTail tail = new();
    private float hopSeconds;
    private Vector2 position;

    public BallColor Color { get; set; } = BallColor.White;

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

    private float Rise => Math.Clamp(Height, 0, maxHeight);

    /// <summary>Lies in somebody's hand from now on, whatever it did before.</summary>
    public void PutInHand(PlayerSprite holder, Vector2 position)
    {
        Position = position;
        Holder = holder;
        Height = BallHandLevel;
        hops.Clear();
        tail.Clear();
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
        Hop(seconds);
        tail.Follow(Position + directionView * Rise, seconds);
    }

    public override void Draw(SKCanvas canvas, Vector2 middle, float unit)
    {
        var lift = Rise / maxHeight;
        var shadow = Radius * unit * 1.7f;
        Stage.Current.Picture.Kept.DrawGliding(canvas, Shadow,
            SKRect.Create(middle.X - shadow, middle.Y - shadow, 2 * shadow, 2 * shadow), Opacity * float.Lerp(1, 0.2f, lift));

        canvas.Save();
        canvas.Translate(middle.X, middle.Y);
        canvas.Scale(unit, -unit);
        var radius = Radius * (1 + lift * maxScale);
        tail.Draw(canvas, Position, radius, Opacity);
        BallPicture.Draw(canvas, directionView * Rise, radius, Color, Opacity);
        canvas.Restore();
    }

    private void Hop(float seconds)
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
}
