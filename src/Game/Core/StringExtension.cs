using System.Text.RegularExpressions;

namespace Quendrix.Game.Core;

public static partial class StringExtension
{
    /// <summary>Puts blanks between the words and numbers of a name such as "SuperLeague2".</summary>
    public static string ConvertCamelCase(this string text) => WordBoundary().Replace(text, " ");

    /// <summary>The member of that name, in whatever case.</summary>
    public static T ToEnum<T>(this string text) where T : struct, Enum => Enum.Parse<T>(text, ignoreCase: true);

    /// <summary>A blank is a boundary already and gets no second one.</summary>
    [GeneratedRegex(@"(?<=[A-Z])(?=[A-Z][a-z])|(?<=[^A-Z\s])(?=[A-Z])|(?<=[A-Za-z])(?=[^A-Za-z\s])")]
    private static partial Regex WordBoundary();
}
