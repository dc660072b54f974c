namespace Quendrix.Game.Core;

public static class TextFormat
{
    /// <summary>A place in a table, as in "1st" with the letters raised.</summary>
    public static string Position(int place) => place < 1 ? "N/A" : place.FormatNumberToRank();
}
