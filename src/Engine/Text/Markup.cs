using System.Text.RegularExpressions;

namespace Quendrix.Engine.Text;

/// <summary>
/// The tags of rich texts: b, sup, br, sprite=N, color=#RRGGBB (with two more digits for its opacity, or "white"), alpha=#hh,
/// size=N, size=N%, line-height=N% and indent=N%, each in angle brackets. A tag that isn't closed holds to the end; what isn't a
/// tag is shown as it stands.
/// </summary>
public static partial class Markup
{
    /// <summary>Behind a "&lt;" it says that no tag begins there. It is invisible, and taken out again.</summary>
    private const string NoTag = "\u2060";

    /// <summary>Lets a text from elsewhere show to the letter. For everything that players typed.</summary>
    public static string Escape(string text) => text.Replace("<", "<" + NoTag);

    /// <summary>Splits a text into runs of one look. There is always one, so that an empty text has a height too.</summary>
    public static IReadOnlyList<TextRun> Read(string text, TextStyle style)
    {
        var (reader, place) = (new MarkupReader(style), 0);
        foreach (Match tag in Tag().Matches(text))
        {
            reader.Add(Unescape(text[place..tag.Index]));
            var (name, value, isEnd) = (tag.Groups["name"].Value, tag.Groups["value"].Value, tag.Groups["end"].Success);
            if (!reader.Follow(name, value, isEnd)) reader.Add(tag.Value);
            place = tag.Index + tag.Length;
        }
        reader.Add(Unescape(text[place..]));
        return reader.Finish();
    }

    private static string Unescape(string text) => text.Replace("<" + NoTag, "<");

    [GeneratedRegex("<(?<end>/)?(?<name>[a-z-]+)(=(?<value>[^<>]+))?>", RegexOptions.ExplicitCapture)]
    private static partial Regex Tag();
}
