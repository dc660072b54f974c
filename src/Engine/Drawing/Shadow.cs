using SkiaSharp;

namespace Quendrix.Engine.Drawing;

/// <summary>A soft shadow below a panel. It fades out over the blur, half of it outside the panel's shape.</summary>
public readonly record struct Shadow(SKColor Color, float OffsetY, float Blur)
{
    public bool IsVisible => Color.Alpha > 0;

    /// <summary>How far it can be seen around its shape.</summary>
    internal float Reach => Blur * 1.5f;

    internal float Sigma => Blur / 2;
}
