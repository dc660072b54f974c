using SkiaSharp;

namespace Quendrix.Engine.Text;

/// <summary>Glyphs ready to draw. Without a colour they take that of the label.</summary>
internal readonly record struct ColoredBlob(SKTextBlob Glyphs, SKColor? Color);
