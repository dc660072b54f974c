namespace Quendrix.Game.Core.Localization;

/// <summary>A language that the game speaks, as its folder in assets/languages describes it.</summary>
/// <param name="Name">Its own name for itself.</param>
/// <param name="Culture">How it writes dates and names countries, as in "th-TH".</param>
/// <param name="SystemLanguage">The English name that systems know it by.</param>
/// <param name="Flag">The flag it is known by.</param>
/// <param name="HasOrdinals">It has letters behind its ordinals, which are those of English.</param>
/// <param name="Nations">Its names for nations that systems don't list, by their codes.</param>
/// <param name="WholeWords">Words that stay on one line though dictionaries would split them, as "สปอนเซอร์".</param>
public sealed record Language(
    string Name, string Culture, string SystemLanguage, string Flag, bool HasOrdinals = false,
    IReadOnlyDictionary<string, string>? Nations = null, IReadOnlyList<string>? WholeWords = null);
