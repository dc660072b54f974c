using System.Globalization;

namespace Quendrix.Engine.Text;

/// <summary>Where a caret can stand in a text: never inside what a reader takes for one character.</summary>
internal static class TextStops
{
    public static int Next(string text, int place) =>
        place >= text.Length ? text.Length : place + StringInfo.GetNextTextElementLength(text, place);

    public static int Previous(string text, int place) =>
        StringInfo.ParseCombiningCharacters(text).LastOrDefault(stop => stop < place);

    /// <summary>Where deleting backwards ends: in Thai it takes back one mark after the other, as they were typed.</summary>
    public static int PreviousTyped(string text, int place) =>
        place > 0 && text[place - 1] is >= '\u0E00' and <= '\u0E7F' ? place - 1 : Previous(text, place);

    public static int NextWord(string text, int place) =>
        Words(text).Select(static word => word.Start).Append(text.Length).First(start => start > place || start == text.Length);

    public static int PreviousWord(string text, int place) =>
        Words(text).Select(static word => word.Start).LastOrDefault(start => start < place);

    /// <summary>The word that a character belongs to, or the blanks between two words.</summary>
    public static (int Start, int End) WordAt(string text, int place)
    {
        var start = 0;
        foreach (var end in Ends(text))
        {
            if (place < end || end == text.Length) return (start, end);
            start = end;
        }
        return (start, text.Length);
    }

    private static IEnumerable<(int Start, int End)> Words(string text)
    {
        var start = 0;
        foreach (var end in Ends(text))
        {
            if (!char.IsWhiteSpace(text[start])) yield return (start, end);
            start = end;
        }
    }

    private static IEnumerable<int> Ends(string text) => Boundaries.Find(text, Boundaries.Kind.Word) ?? EndsByBlanks(text);

    private static IEnumerable<int> EndsByBlanks(string text)
    {
        for (var place = 1; place < text.Length; place++)
            if (char.IsWhiteSpace(text[place - 1]) != char.IsWhiteSpace(text[place])) yield return place;
        if (text.Length > 0) yield return text.Length;
    }
}
