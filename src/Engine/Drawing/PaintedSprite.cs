using System.Numerics;
using SkiaSharp;

namespace Quendrix.Engine.Drawing;

/// <summary>A sprite drawn by code, in a box of its natural size.</summary>
public sealed class PaintedSprite(Vector2 naturalSize, Action<SKCanvas> paint) : Sprite
{
    public override Vector2 NaturalSize => naturalSize;

    public override void Draw(SKCanvas canvas, SKRect target)
    {
        canvas.Save();
        canvas.Translate(target.Left, target.Top);
        canvas.Scale(target.Width / naturalSize.X, target.Height / naturalSize.Y);
        paint(canvas);
        canvas.Restore();
    }
}
