using System.Text.RegularExpressions;
using Newtonsoft.Json.Linq;
using Quendrix.Harness;

namespace Quendrix.Game.Tests;

/// <summary>
/// The texts in assets/languages and the code that asks for them. The build checks that each stands in all languages, and every test
/// with a window fails when it comes across a key without a text.
/// </summary>
public sealed partial class TextTests
{
    /// <summary>The scripts of the assistant speak too.</summary>
    private static readonly string Code =
        string.Join('\n',
        [
            .. Repository.Code("src").Values,
            .. new[] { "tutorial", "help" }.Select(static script => File.ReadAllText(Path.Combine(Repository.Root, "assets", "data", $"{script}.json"))),
        ]);

    private static readonly (string Key, string File)[] Texts =
    [
        .. from file in Directory.EnumerateFiles(Path.Combine(Repository.Root, "assets", "languages", "EN"))
           where Path.GetFileName(file) != "language.json"
           from text in JObject.Parse(File.ReadAllText(file)).Properties()
           select (text.Name, Path.GetFileName(file)),
    ];

    [Fact]
    public void Every_key_in_the_code_has_a_text()
    {
        var known = Texts.Select(static text => text.Key).ToHashSet();
        CheckNone(AskedFor().Matches(Code).Select(static match => match.Groups[1].Value).Distinct().Where(key => !known.Contains(key)));
    }

    /// <summary>A key stands in the code as it is, is the name of something, or is put together.</summary>
    [Fact]
    public void Every_text_is_used()
    {
        var names = Name().Matches(Code).Select(static match => match.Value.Trim('"')).Select(Plain).ToHashSet();
        var patterns = PutTogether().Matches(Code).Select(static match => match.Groups[1].Value).Distinct()
            .Where(static parts => Value().IsMatch(parts) && Value().Replace(parts, "").Length > 3)
            .Select(static parts => new Regex($"^{Value().Replace(parts, ".+")}$")).ToArray();
        CheckNone(from text in Texts
                  where !names.Contains(Plain(text.Key)) && !patterns.Any(pattern => pattern.IsMatch(text.Key))
                  select $"{text.Key} in {text.File}");
    }

    private static string Plain(string name) => name.Replace("_", "").Replace(" ", "").ToLowerInvariant();

    private static void CheckNone(IEnumerable<string> keys) => Assert.True(!keys.Any(), string.Join('\n', keys));

    [GeneratedRegex("""(?:Localize|GetText)\("([^"]+)["]""")]
    private static partial Regex AskedFor();

    [GeneratedRegex("""\w+|"[^"\n]+["]""")]
    private static partial Regex Name();

    /// <summary>A text of which parts are values.</summary>
    [GeneratedRegex("""\$?"((?:\w|\{[^{}"]+\})+)["]""")]
    private static partial Regex PutTogether();

    [GeneratedRegex(@"\{[^{}]+\}")]
    private static partial Regex Value();
}
