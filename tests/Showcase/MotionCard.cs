using System.Numerics;
using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Motion;
using Quendrix.Engine.Routines;
using Quendrix.Game.Ui.Style;
using SkiaSharp;
using static Quendrix.Showcase.ShowcaseScene;

namespace Quendrix.Showcase;

internal sealed class MotionCard : Card
{
    private const float Way = 480;

    private static readonly EaseType[] Curves =
        [EaseType.linear, EaseType.easeOutQuad, EaseType.easeInOutSine, EaseType.easeOutBounce, EaseType.easeOutBack];

    private readonly Panel[] balls = [.. Curves.Select(static (_, i) => Ball(16 + i * 42))];

    public MotionCard()
    {
        Title = Say("Motion", "การเคลื่อนไหว");
        Accent = ColorPalette.MatchType.previous;
        Body = [new Element { Grow = 1, Children = balls }, new OnceInAWhile { MinInterval = 2, MaxInterval = 8, OnTrigger = Hop }];
        Foot = [new TextButton(Say("Bowl", "โยนบอล"), Bowl)];
    }

    private static Panel Ball(float y) => new() { Place = Place.TopLeft(28, y, 32, 32), Fill = new SKColor(0xFFB71C1C), Radius = 16 };

    /// <summary>One of them, once in a while.</summary>
    private void Hop()
    {
        var ball = balls[Random.Shared.Next(balls.Length)];
        ball.Animate(0.5f, progress => ball.Scale = new Vector2(1 + 0.4f * MathF.Sin(progress * MathF.PI)), property: "hop");
    }

    private void Bowl()
    {
        for (var i = 0; i < balls.Length; i++)
        {
            var ball = balls[i];
            ball.Animate(1, progress => ball.Position = ball.Position with { X = 28 + Way * progress }, Curves[i], property: "x");
        }
    }
}
