using SkiaSharp;

namespace Quendrix.Engine.Drawing;

/// <summary>A soft shadow below a panel.</summary>
public readonly record struct Shadow(SKColor Color, float OffsetY, float Blur);
