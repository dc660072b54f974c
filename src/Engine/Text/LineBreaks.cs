namespace Quendrix.Engine.Text;

/// <summary>Where a text may go on in the next line. Thai has no blanks between words, so that takes a dictionary.</summary>
internal static class LineBreaks
{
    /// <param name="wholeWords">See <see cref="FontStore.WholeWords"/>.</param>
    /// <returns>For each place in the text, whether a line may begin there.</returns>
    public static bool[] In(string text, IReadOnlyList<string> wholeWords)
    {
        var breaks = Boundaries.Find(text, Boundaries.Kind.Line) is { } found ? At(found, text.Length) : WithoutDictionary(text);
        ThaiWords.Join(text, wholeWords, breaks);
        return breaks;
    }

    /// <summary>After blanks, between Chinese and Japanese signs, and before the Thai vowels that begin a syllable.</summary>
    internal static bool[] WithoutDictionary(string text)
    {
        var breaks = new bool[text.Length + 1];
        for (var i = 1; i < text.Length; i++)
            breaks[i] = BeginsWord(text, i) || IsIdeograph(text[i]) || BeginsSyllable(text, i);
        return breaks;
    }

    private static bool[] At(List<int> places, int length)
    {
        var breaks = new bool[length + 1];
        foreach (var place in places) breaks[place] = true;
        return breaks;
    }

    private static bool BeginsWord(string text, int place) =>
        char.IsWhiteSpace(text[place - 1]) && !char.IsWhiteSpace(text[place]);

    private static bool BeginsSyllable(string text, int place) => IsLeadingVowel(text[place]) && !IsLeadingVowel(text[place - 1]);

    private static bool IsLeadingVowel(char unit) => unit is >= 'เ' and <= 'ไ';

    private static bool IsIdeograph(char unit) => unit is >= '\u3040' and <= '\u9FFF';
}
