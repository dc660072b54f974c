using Quendrix.Model.Strings;

namespace Quendrix.Model.Chat;

/// <summary>What may be said in the chat.</summary>
public static class ChatRules
{
    /// <summary>The longest text, in UTF-16 units.</summary>
    public const int LongestText = 300;

    /// <returns>The key of a text with the reason; null when it may be sent.</returns>
    public static string? WhyNot(string text)
    {
        if (string.IsNullOrWhiteSpace(text)) return "chat_refused_empty";
        return text.Length > LongestText ? "chat_refused_long" : null;
    }
}
