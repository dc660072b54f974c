using System.Buffers;
using System.Text;

namespace Quendrix.Game.Core;

/// <summary>Keeps pictures out of names and messages that other players see.</summary>
public static class EmojiFilter
{
    private const char EmojiStyle = '\uFE0F';
    private const char Joiner = '\u200D';

    private static readonly SearchValues<char> Symbols = SearchValues.Create(
        "\u20E3\u265F\u267E©®‼⁉™ℹ↔↕↖↗↘↙↩↪⌚⌛⌨⏏⏩⏪⏫⏬⏭⏮⏯⏰⏱⏲⏳⏸⏹⏺" +
        "▪▫▶◀◻◼◽◾" +
        "☀☁☂☃☄☎☑☔☕☘☝☠☢☣☦☪☮☯☸☹☺" +
        "♈♉♊♋♌♍♎♏♐♑♒♓♠♣♥♦♨♻♿⚒⚓⚔⚖⚗⚙⚛⚜⚠⚡⚪⚫⚰⚱⚽⚾⛄⛅⛈⛎⛏⛑⛓⛔⛩⛪⛰⛱⛲⛳⛴⛵⛷⛸⛹⛺⛽" +
        "✂✅✈✉✊✋✌✍✏✒✔✖✝✡✨✳✴❄❇❌❎❓❔❕❗❣❤➕➖➗➡➰➿" +
        "⤴⤵⬅⬆⬇⬛⬜⭐⭕〰〽㊗㊙");

    /// <summary>Takes them out of a text, with what joins them, and with one of the two blanks around them.</summary>
    public static string Remove(string text)
    {
        var (kept, isBehindEmoji) = (new StringBuilder(), false);
        foreach (var letter in text)
        {
            if (IsEmoji(letter) || letter == EmojiStyle || isBehindEmoji && letter == Joiner) isBehindEmoji = true;
            else if (!isBehindEmoji || letter != ' ' || kept.Length > 0 && kept[^1] != ' ')
            {
                kept.Append(letter);
                isBehindEmoji = false;
            }
        }
        return kept.ToString();
    }

    /// <summary>For one typed character. Those that come as two, which most pictures do, count whatever they are.</summary>
    public static bool IsEmoji(char letter) => char.IsSurrogate(letter) || Symbols.Contains(letter);
}
