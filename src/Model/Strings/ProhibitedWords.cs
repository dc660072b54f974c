using Newtonsoft.Json;

namespace Quendrix.Model.Strings;

/// <summary>Words that names can't have, in lower case. A newer list has another version.</summary>
public sealed record ProhibitedWords(string Version, IReadOnlyList<string> Words)
{
    /// <summary>The list that comes with the game.</summary>
    public static ProhibitedWords BuiltIn { get; } = ReadBuiltIn();

    /// <summary>The version stands in the first line, the words as a JSON array below it.</summary>
    public static ProhibitedWords Parse(string text)
    {
        var lines = text.Split('\n', 2);
        return new ProhibitedWords(lines[0].TrimEnd('\r'), JsonConvert.DeserializeObject<string[]>(lines[^1]) ?? []);
    }

    /// <summary>As <see cref="Parse"/> reads it.</summary>
    public override string ToString() => $"{Version}\n{JsonConvert.SerializeObject(Words)}";

    /// <summary>One of its words, from blank to blank, is on the list.</summary>
    public bool Forbids(string text) => text.Split(' ').Any(word => Words.Contains(word.Trim().ToLowerInvariant()));

    private static ProhibitedWords ReadBuiltIn()
    {
        using var reader = new StreamReader(typeof(ProhibitedWords).Assembly.GetManifestResourceStream(nameof(ProhibitedWords))!);
        return Parse(reader.ReadToEnd());
    }
}
