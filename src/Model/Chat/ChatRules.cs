using Quendrix.Model.Strings;

namespace Quendrix.Model.Chat;

/// <summary>What may be said in the chat.</summary>
public static class ChatRules
{
    /// <summary>The longest text, in UTF-16 units.</summary>
    public const int LongestText = 300;

    /// <summary>As many lines as the longest text without breaks has.</summary>
    private const int MostLines = 10;

    /// <returns>The key of a text with the reason; null when it may be sent.</returns>
    public static string? WhyNot(string text)
    {
        if (text.Length > LongestText) return "chat_refused_long";
        if (NameLook.Of(text) == "") return "chat_refused_empty";
        if (NameLook.HasPile(text)) return "chat_refused_accents";
        return text.ReplaceLineEndings("\n").Count(static letter => letter == '\n') >= MostLines ? "chat_refused_lines" : null;
    }
}
