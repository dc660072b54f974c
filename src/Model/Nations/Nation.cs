using System.Globalization;

namespace Quendrix.Model.Nations;

/// <summary>A country or a nation within one. The two-letter code of the latter is longer, as in GB-ENG, like its flag's name.</summary>
/// <param name="Name">In English.</param>
/// <param name="ThaiName">Only of nations within a country, which the system has no names for.</param>
public sealed record Nation(string Name, string TwoLetterCode, string ThreeLetterCode, string? ThaiName = null)
{
    /// <param name="culture">As in "th-TH".</param>
    public string NameIn(string culture) => culture.Split('-')[0] switch
    {
        "en" => Name,
        "th" when ThaiName is not null => ThaiName,
        var language => new RegionInfo($"{language}-{TwoLetterCode}").NativeName,
    };
}
