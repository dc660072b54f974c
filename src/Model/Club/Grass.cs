using System.Globalization;

namespace Quendrix.Model.Club;

/// <summary>What players stand on, and mustn't look like.</summary>
public static class Grass
{
    private const int Red = 0x38;
    private const int Green = 0xAB;
    private const int Blue = 0x59;

    /// <summary>Of all channels together.</summary>
    private const int SmallestDifference = 120;

    /// <param name="color">As #rrggbb.</param>
    public static bool Resembles(string color) =>
        int.TryParse(color.TrimStart('#'), NumberStyles.HexNumber, CultureInfo.InvariantCulture, out var rgb) &&
        Math.Abs((rgb >> 16) - Red) + Math.Abs((rgb >> 8 & 0xFF) - Green) + Math.Abs((rgb & 0xFF) - Blue) < SmallestDifference;
}
