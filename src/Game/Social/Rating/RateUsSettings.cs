using Quendrix.Model.Nations;

namespace Quendrix.Game.Social.Rating;

/// <summary>What the published sheet says of rating the game on a desktop.</summary>
/// <param name="Hours">To play before the game asks; null: it never does.</param>
internal sealed record RateUsSettings(bool IsPopupEnabled, bool IsButtonEnabled, int? Hours)
{
    private const string Platform = "Windows";
    private const string On = "Enable";
    private const string Never = "-";

    /// <param name="lines">Platforms, then a line "Country", below it the hours for all countries, and then those of single ones.</param>
    public static RateUsSettings Read(List<List<string>> lines, string country)
    {
        var platform = lines.FindIndex(1, static line => Cell(line, 0) == Platform);
        if (platform < 0) return new RateUsSettings(false, false, 0);
        var countries = lines.FindIndex(platform, static line => Cell(line, 0) == "Country");
        var usual = countries < 0 ? [] : lines.Skip(countries + 1).FirstOrDefault() ?? [];
        var own = countries < 0 ? null : lines.Skip(countries + 2)
            .FirstOrDefault(line => NationUtil.FindISOCode(Cell(line, 0)) == country && country.Length > 0);
        return new RateUsSettings(Cell(lines[platform], 1) == On, Cell(lines[platform], 2) == On, ReadHours(Cell(own ?? usual, 1)));
    }

    private static int? ReadHours(string text) => text.Trim() == Never ? null : int.TryParse(text, out var hours) ? hours : 0;

    private static string Cell(List<string> line, int index) => line.ElementAtOrDefault(index) ?? "";
}
