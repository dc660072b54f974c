using SkiaSharp;

namespace Quendrix.Engine.Drawing;

/// <summary>One colour, or a run from one to another at an angle in degrees: 0 to the right, 90 down.</summary>
public readonly record struct Fill(SKColor From, SKColor To, float Angle = 90)
{
    public static Fill None { get; } = SKColors.Transparent;

    public static implicit operator Fill(SKColor color) => new(color, color);
}
