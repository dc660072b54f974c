using SkiaSharp;

namespace Quendrix.Engine.Text;

/// <summary>How a text looks. Sizes are UI units.</summary>
public sealed record TextStyle(float Size = 26, FontWeight Weight = FontWeight.Regular)
{
    public SKColor Color { get; init; } = SKColors.White;

    /// <summary>Distance between lines as a share of the font's own.</summary>
    public float LineHeight { get; init; } = 1;
}
