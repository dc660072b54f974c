namespace Quendrix.Model.Nations;

/// <summary>A country or a nation within one. The two-letter code of the latter is longer, as in GB-ENG, like its flag's name.</summary>
/// <param name="Name">In English.</param>
public sealed record Nation(string Name, string TwoLetterCode, string ThreeLetterCode);
