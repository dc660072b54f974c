using System.Globalization;

namespace Quendrix.Game.Live;

/// <summary>Clubs on a score board: "HER" for the Galle Herons.</summary>
public static class ShortName
{
    private const int Letters = 3;

    public static string Of(string club)
    {
        var word = club.Split(' ', StringSplitOptions.RemoveEmptyEntries).LastOrDefault() ?? "";
        var signs = new StringInfo(word);
        return (signs.LengthInTextElements > Letters ? signs.SubstringByTextElements(0, Letters) : word).ToUpperInvariant();
    }
}
