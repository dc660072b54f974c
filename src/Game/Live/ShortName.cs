using System.Globalization;

namespace Quendrix.Game.Live;

/// <summary>Clubs on a score board: "HER" for the Galle Herons.</summary>
public static class ShortName
{
    private const int Letters = 3;

    /// <summary>Where the Mongooses meet the Monsoons their towns tell them apart.</summary>
    public static string Of(string club, string rival)
    {
        var (name, other) = (Shorten(Words(club).LastOrDefault()), Shorten(Words(rival).LastOrDefault()));
        return name == other ? Shorten(Words(club).FirstOrDefault()) : name;
    }

    private static string[] Words(string club) => club.Split(' ', StringSplitOptions.RemoveEmptyEntries);

    private static string Shorten(string? word)
    {
        word ??= "";
        var signs = new StringInfo(word);
        return (signs.LengthInTextElements > Letters ? signs.SubstringByTextElements(0, Letters) : word).ToUpperInvariant();
    }
}
