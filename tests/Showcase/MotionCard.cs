using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Motion;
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
        Body = [new Element { Grow = 1, Children = balls }];
        Foot = [new TextButton(Say("Bowl", "โยนบอล"), Bowl)];
    }

    private static Panel Ball(float y) => new() { Place = Place.TopLeft(28, y, 32, 32), Fill = new SKColor(0xFFB71C1C), Radius = 16 };

    private void Bowl()
    {
        for (var i = 0; i < balls.Length; i++)
        {
            var ball = balls[i];
            ball.Animate(1, progress => ball.Position = ball.Position with { X = 28 + Way * progress }, Curves[i], property: "x");
        }
    }
}
