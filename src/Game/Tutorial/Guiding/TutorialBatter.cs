using System.Numerics;
using Quendrix.Engine;
using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Motion;
using SkiaSharp;

namespace Quendrix.Game.Tutorial.Guiding;

/// <summary>A batter who walks on along the lower edge when it's his turn, and off again.</summary>
internal sealed class TutorialBatter : Image
{
    private const float Breadth = 500;
    private const float Tallness = 710;

    public TutorialBatter()
    {
        (SpriteName, IgnoresPointer, MovesAlone, Active) = ("batsman", true, true, false);
        Place = new Place(new Vector2(0, 0), new Vector2(0, 0), new Vector2(0.5f, 0), Vector2.Zero, new Vector2(Breadth, Tallness));
    }

    public bool IsInShadow
    {
        set => Tint = value ? TutorialCharacter.Shadow : SKColors.White;
    }

    private static Vector2 OnScreen => new(Breadth / 2 + 60, -150);

    public void MoveInToScreen(bool isFromRight, float seconds, Action ended)
    {
        (Active, Position) = (true, OffScreen(isFromRight));
        Walk(OnScreen, seconds, () =>
        {
            Animate(0.7f, progress => Rotation = -14 * MathF.Sin(progress * MathF.Tau) * (1 - progress), EaseType.linear, property: nameof(Rotation));
            ended();
        });
    }

    public void MoveOutOfScreen(bool isMoveRight, float seconds, Action ended) => Walk(OffScreen(isMoveRight), seconds, () =>
    {
        Active = false;
        ended();
    });

    private static Vector2 OffScreen(bool isRight) => new(isRight ? Stage.Current.CanvasSize.X + Breadth : -Breadth, -150);

    private void Walk(Vector2 to, float seconds, Action ended)
    {
        var from = Position;
        Animate(seconds, progress => Position = Vector2.Lerp(from, to, progress), EaseType.easeInOutSine, end: ended, property: nameof(Position));
    }
}
