using SkiaSharp;

namespace Quendrix.Game.Ground.Scene;

/// <summary>The colours that the ground is made of.</summary>
internal static class Tone
{
    public static readonly SKColor Wall = 0xFFF3EFE6;
    public static readonly SKColor Plinth = 0xFFE3D8C3;
    public static readonly SKColor Concrete = 0xFFD9D9D2;
    public static readonly SKColor Steel = 0xFFB9C2C4;
    public static readonly SKColor Glass = 0xFF3D7282;
    public static readonly SKColor PaleGlass = 0xFF9CCFDB;
    public static readonly SKColor Dark = 0xFF2B3538;
    public static readonly SKColor Grass = 0xFF3FAE5C;
    public static readonly SKColor Wood = 0xFFB98A58;
    public static readonly SKColor Crane = 0xFFF2B01E;
    public static readonly SKColor Red = 0xFFC8342E;
    public static readonly SKColor Lamp = 0xFFFFF6DC;
    public static readonly SKColor Gold = 0xFFE0A526;

    // What lies on the floor shows these colours as they are: they have their light already.
    public static readonly SKColor Lawn = 0xFF2A7552;
    public static readonly SKColor LawnStripe = 0xFF2E7D57;
    public static readonly SKColor Plot = 0xFF419A5C;
    public static readonly SKColor Paving = 0xFFE3D9BC;
    public static readonly SKColor Joint = 0xFFD0C5A6;
    public static readonly SKColor Kerb = 0xFFF3EEDF;
    public static readonly SKColor Earth = 0xFFD8C18F;
    public static readonly SKColor Road = 0xFF56655F;
    public static readonly SKColor Asphalt = 0xFF5C6A66;
    public static readonly SKColor River = 0xFF3C93A3;
    public static readonly SKColor Field = 0xFF3BB05A;
    public static readonly SKColor FieldStripe = 0xFF2F9F4E;
    public static readonly SKColor Pitch = 0xFFE3CF9C;
    public static readonly SKColor Line = 0xFFF4FAF2;
    public static readonly SKColor Beyond = 0xFF0F3C2F;
}
