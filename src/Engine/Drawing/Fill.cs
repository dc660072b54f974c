using System.Numerics;
using SkiaSharp;

namespace Quendrix.Engine.Drawing;

/// <summary>One colour, or a run from one to another at an angle in degrees: 0 to the right, 90 down.</summary>
public readonly record struct Fill(SKColor From, SKColor To, float Angle = 90)
{
    public static Fill None { get; } = SKColors.Transparent;

    public bool IsGradient => From != To;

    public bool IsVisible => From.Alpha > 0 || To.Alpha > 0;

    public bool IsOpaque => From.Alpha == 255 && To.Alpha == 255;

    /// <summary>What lies below hardly shines through.</summary>
    internal bool IsSolid => From.Alpha > 128;

    /// <summary>Nearly white, so that light on it can't be seen.</summary>
    internal bool IsLight => From.Red * 0.3f + From.Green * 0.59f + From.Blue * 0.11f > 215;

    public static implicit operator Fill(SKColor color) => new(color, color);

    /// <summary>Runs from corner to corner, whatever the angle.</summary>
    public SKShader Gradient(SKRect rect)
    {
        var (sin, cos) = MathF.SinCos(Angle * MathF.PI / 180);
        var half = new Vector2(cos, sin) * (MathF.Abs(rect.Width * cos) + MathF.Abs(rect.Height * sin)) / 2;
        var middle = new Vector2(rect.MidX, rect.MidY);
        var (start, end) = (middle - half, middle + half);
        return SKShader.CreateLinearGradient(
            new SKPoint(start.X, start.Y), new SKPoint(end.X, end.Y), [From, To], null, SKShaderTileMode.Clamp);
    }
}
