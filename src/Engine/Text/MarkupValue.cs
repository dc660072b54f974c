using System.Globalization;
using SkiaSharp;

namespace Quendrix.Engine.Text;

/// <summary>Reads what stands behind the "=" of a tag; null where that makes no sense.</summary>
internal static class MarkupValue
{
    public static SKColor? Color(string value)
    {
        if (value == "white") return SKColors.White;
        if (Hex(value, 6) is { } opaque) return new SKColor(opaque | 0xFF000000);
        return Hex(value, 8) is { } color ? new SKColor(color >> 8 | color << 24) : null;
    }

    public static uint? Hex(string value, int digits)
    {
        if (value.Length != digits + 1 || value[0] != '#') return null;
        return uint.TryParse(value.AsSpan(1), NumberStyles.AllowHexSpecifier, null, out var number) ? number : null;
    }

    /// <summary>"80%" is 0.8.</summary>
    public static float? Share(string value) => value.EndsWith('%') ? Number(value[..^1]) / 100 : null;

    public static float? Number(string value) =>
        float.TryParse(value, NumberStyles.AllowDecimalPoint, CultureInfo.InvariantCulture, out var number) ? number : null;

    public static int? Index(string value) => int.TryParse(value, NumberStyles.None, null, out var index) ? index : null;
}
