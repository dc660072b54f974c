using Quendrix.Game.Core.Localization;

namespace Quendrix.Game.Core;

public static class TextFormat
{
    private static bool HasOrdinals => !LocalizationManager.HasInstance || LocalizationManager.Instance.CurrentLanguage.HasOrdinals;

    public static string Days(int count) => Localize(count == 1 ? "day_count" : "days_count", count);

    /// <summary>A place in a table, as in "1st" with the letters raised.</summary>
    public static string Position(int place) => place < 1 ? "N/A" : HasOrdinals ? place.FormatNumberToRank() : $"{place}";

    /// <summary>A place in a table, as in "1st" in plain letters.</summary>
    public static string PlainPosition(int place) => place < 1 ? "N/A" : HasOrdinals ? place.FormatNumberToOrdinal() : $"{place}";
}
