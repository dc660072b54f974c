using System.Text.RegularExpressions;

namespace Quendrix.Game.Debug.Chat.Window;

/// <summary>Takes words out of what is read. Several follow one another, each on what the last has left.</summary>
internal sealed class WordFilter(string regularExpression, string replaceWith, bool ignoreCase = true)
{
    private readonly Regex pattern = new(regularExpression, ignoreCase ? RegexOptions.IgnoreCase : RegexOptions.None);

    public static IReadOnlyList<WordFilter> Of(IEnumerable<string> words) =>
        [.. words.Select(static word => new WordFilter($@"(?<!\S){Regex.Escape(word)}(?!\S)", "***"))];

    public string Apply(string text) => pattern.Replace(text, replaceWith);
}
