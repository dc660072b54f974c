using System.Globalization;

namespace Quendrix.Game.Core;

/// <summary>Dates as the game writes them for itself and as it reads them back.</summary>
public static class DateTimeHelper
{
    /// <summary>As in Britain. That is told here, as not every machine knows countries.</summary>
    private static readonly CultureInfo Standard = new("") { DateTimeFormat = { ShortDatePattern = "dd/MM/yyyy", LongTimePattern = "HH:mm:ss" } };

    public static string ConvertToString(DateTime dateTime, TimeSpan baseUtcOffset = default) =>
        (dateTime + baseUtcOffset).ToString(Standard);

    /// <summary>Reads the game's own form, or else that of the player's culture. A given kind marks the date without shifting it.</summary>
    public static bool TryParse(string? text, out DateTime dateTime, DateTimeKind kind = DateTimeKind.Unspecified)
    {
        if (!DateTime.TryParse(text, Standard, out dateTime) && !DateTime.TryParse(text, out dateTime)) return false;
        if (kind != DateTimeKind.Unspecified) dateTime = DateTime.SpecifyKind(dateTime, kind);
        return true;
    }
}
