using SkiaSharp;

namespace Quendrix.Game.Ui.Style;

/// <summary>Colours of texts and lines.</summary>
public static class Ink
{
    public static readonly SKColor Dark = 0xFF24332D;
    public static readonly SKColor Soft = 0xFF5B6B64;
    public static readonly SKColor Faint = 0xFF8B9A93;

    /// <summary>On buttons that can't be pressed now.</summary>
    public static readonly SKColor Resting = 0xFF4A5C54;
    public static readonly SKColor Green = 0xFF0B6B4B;
    public static readonly SKColor Gold = 0xFFFFCF3F;
    public static readonly SKColor Star = 0xFFF2B01E;
    public static readonly SKColor NoStar = 0xFFCFD6D2;

    /// <summary>On dark ground.</summary>
    public static readonly SKColor White = 0xFFFFFFFF;
    public static readonly SKColor Mint = 0xFFB9D6CB;
}
