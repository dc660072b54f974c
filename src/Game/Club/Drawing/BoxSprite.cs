using System.Numerics;
using Quendrix.Engine.Drawing;
using SkiaSharp;

namespace Quendrix.Game.Club.Drawing;

/// <summary>
/// A sprite drawn in a box of 256 by 256. Those that show the same are equal, so that fifty rows of a table share one kept
/// picture.
/// </summary>
/// <param name="subject">What it shows; equal for those that look the same.</param>
internal abstract class BoxSprite(object subject) : Sprite
{
    public const float Side = 256;

    private readonly object subject = subject;

    public sealed override Vector2 NaturalSize => new(Side);

    public sealed override void Draw(SKCanvas canvas, SKRect target)
    {
        canvas.Save();
        canvas.Translate(target.Left, target.Top);
        canvas.Scale(target.Width / Side, target.Height / Side);
        using (var brush = new ArtBrush(canvas)) Paint(brush);
        canvas.Restore();
    }

    public sealed override bool Equals(object? other) =>
        other is BoxSprite sprite && sprite.GetType() == GetType() && sprite.subject.Equals(subject);

    public sealed override int GetHashCode() => subject.GetHashCode();

    protected abstract void Paint(ArtBrush brush);
}
