using System.Text;

namespace Quendrix.Model.Strings;

public static class StringUtilHelper
{
    /// <summary>Cuts a text that has the given length or more, so that it ends in the postfix and is as long as that.</summary>
    public static string TrimStringIfTooLong(string text, int trimStringIfExceed, string postfixTrimmedString = "...") =>
        text.Length < trimStringIfExceed
            ? text
            : text[..(trimStringIfExceed - postfixTrimmedString.Length)] + postfixTrimmedString;

    /// <summary>
    /// Keeps ASCII letters, digits and single blanks between them. A blank at the end stays, so that one can go on typing.
    /// </summary>
    public static string RemoveSpecialCharacters(string text)
    {
        var kept = new StringBuilder();
        foreach (var letter in text)
            if (char.IsAsciiLetterOrDigit(letter) || letter == ' ' && kept.Length > 0 && kept[^1] != ' ')
                kept.Append(letter);
        return kept.ToString();
    }
}
