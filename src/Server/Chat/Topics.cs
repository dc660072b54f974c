namespace Quendrix.Server.Chat;

/// <summary>Finds out what somebody talks about, in English or Thai, as far as a few words tell it.</summary>
internal static class Topics
{
    /// <summary>The first that fits counts.</summary>
    private static readonly (string Topic, string[] Words)[] All =
    [
        ("boasted", ["ahead", "นำหน้า"]),
        ("thanks", ["thanks", "thank", "thx", "cheers", "ขอบคุณ", "ขอบใจ"]),
        ("praised", ["congratulations", "congrats", "gg", "brilliant", "played", "ยินดีด้วย", "เก่งมาก", "สุดยอด"]),
        ("luck", ["luck", "โชคดี", "สู้ๆ"]),
        ("bye", ["bye", "goodbye", "goodnight", "later", "บาย", "ลาก่อน", "ราตรีสวัสดิ์"]),
        ("greeted", ["hi", "hello", "hey", "hiya", "morning", "evening", "greetings", "สวัสดี", "หวัดดี"]),
        ("match", ["match", "matches", "game", "league", "cup", "win", "won", "lost", "แข่ง", "แมตช์", "ลีก", "ชนะ", "แพ้"]),
        ("asked", ["?", "ไหม", "มั้ย", "อะไร", "ทำไม"]),
    ];

    /// <returns>"told" for all that has none of the words.</returns>
    public static string Of(string text)
    {
        var words = text.ToLowerInvariant().Split([' ', ',', '.', '!', ':', ';', '?'], StringSplitOptions.RemoveEmptyEntries).ToHashSet();
        return All.FirstOrDefault(topic => topic.Words.Any(word => IsIn(word, text, words))).Topic ?? "told";
    }

    /// <summary>Thai has no blanks between words.</summary>
    private static bool IsIn(string word, string text, HashSet<string> words) =>
        char.IsAsciiLetter(word[0]) ? words.Contains(word) : text.Contains(word, StringComparison.Ordinal);
}
