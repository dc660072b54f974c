namespace Quendrix.Engine.Text;

/// <summary>Keeps words whole that the dictionary would split. With a line's end inside, they would read as something else.</summary>
internal static class ThaiWords
{
    /// <summary>They make the word behind them a person or a thing.</summary>
    private static readonly string[] Beginnings = ["ผู้", "ความ", "การ"];

    /// <summary>Takes back all breaks that lie inside of such a word.</summary>
    /// <param name="whole">See <see cref="FontStore.WholeWords"/>.</param>
    public static void Join(string text, IReadOnlyList<string> whole, bool[] breaks)
    {
        if (!text.Any(static letter => letter is >= '\u0E00' and <= '\u0E7F')) return;
        foreach (var word in whole)
            foreach (var place in Find(word, text)) breaks.AsSpan(place + 1, word.Length - 1).Clear();
        foreach (var beginning in Beginnings)
            foreach (var place in Find(beginning, text)) breaks.AsSpan(place + 1, beginning.Length).Clear();
    }

    private static IEnumerable<int> Find(string word, string text)
    {
        for (var i = text.IndexOf(word, StringComparison.Ordinal); i >= 0; i = text.IndexOf(word, i + word.Length, StringComparison.Ordinal)) yield return i;
    }
}
