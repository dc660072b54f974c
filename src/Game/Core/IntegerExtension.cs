namespace Quendrix.Game.Core;

/// <summary>Numbers as screens show them, in the player's culture. Money is a decimal that counts thousands.</summary>
public static class IntegerExtension
{
    public static string FormatNumberToKilo(this int number) => (number / 1000f).FormatNumberToKilo();

    /// <summary>For a number that counts thousands already.</summary>
    public static string FormatNumberToKilo(this float thousands) => $"{thousands:N1}K";

    /// <summary>Halves go to the even neighbour.</summary>
    public static string FormatRoundedPercent(this float fraction) => $"{MathF.Round(fraction * 100)}%";

    public static string FormatPercent1Point(this float fraction) => $"{fraction * 100:N1}%";

    /// <summary>Money shortened with K, M, B or T; what two digits round up to a thousand takes the next letter.</summary>
    public static string FormatNumberToMillions(this decimal amount, bool isPositiveOnly)
    {
        if (isPositiveOnly) amount = Math.Abs(amount);
        return Math.Abs(amount) switch
        {
            0 => "0",
            < 999.995m => $"{amount:0.##}K",
            < 999_995 => $"{amount / 1_000:0.##}M",
            < 999_995_000 => $"{amount / 1_000_000:0.##}B",
            _ => $"{amount / 1_000_000_000:0.##}T",
        };
    }

    /// <summary>Money in full up to ten to the power of <paramref name="numDigiShow"/> thousands, shortened above.</summary>
    public static string FormatNumberToMillions(this decimal amount, int numDigiShow, bool isPositiveOnly) =>
        amount != 0 && amount <= (decimal)Math.Pow(10, numDigiShow)
            ? $"{amount * 1000:#,0}"
            : amount.FormatNumberToMillions(isPositiveOnly);

    /// <summary>As in "1st", with the letters raised.</summary>
    public static string FormatNumberToRank(this int number) => $"{number}<sup>{OrdinalLetters(number)}</sup>";

    /// <summary>As in "1st".</summary>
    public static string FormatNumberToOrdinal(this int number) => $"{number}{OrdinalLetters(number)}";

    private static string OrdinalLetters(int number) => (number % 100, number % 10) switch
    {
        (11 or 12 or 13, _) => "th",
        (_, 1) => "st",
        (_, 2) => "nd",
        (_, 3) => "rd",
        _ => "th",
    };
}
