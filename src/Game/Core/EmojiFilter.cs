using System.Buffers;

namespace Quendrix.Game.Core;

/// <summary>Keeps pictures out of names and messages that other players see.</summary>
public static class EmojiFilter
{
    private static readonly SearchValues<char> Symbols = SearchValues.Create(
        "\u20E3\u265F\u267E©®‼⁉™ℹ↔↕↖↗↘↙↩↪⌚⌛⌨⏏⏩⏪⏫⏬⏭⏮⏯⏰⏱⏲⏳⏸⏹⏺" +
        "▪▫▶◀◻◼◽◾" +
        "☀☁☂☃☄☎☑☔☕☘☝☠☢☣☦☪☮☯☸☹☺" +
        "♈♉♊♋♌♍♎♏♐♑♒♓♠♣♥♦♨♻♿⚒⚓⚔⚖⚗⚙⚛⚜⚠⚡⚪⚫⚰⚱⚽⚾⛄⛅⛈⛎⛏⛑⛓⛔⛩⛪⛰⛱⛲⛳⛴⛵⛷⛸⛹⛺⛽" +
        "✂✅✈✉✊✋✌✍✏✒✔✖✝✡✨✳✴❄❇❌❎❓❔❕❗❣❤➕➖➗➡➰➿" +
        "⤴⤵⬅⬆⬇⬛⬜⭐⭕〰〽㊗㊙");

    /// <summary>For one typed character. Those that come as two, which most pictures do, count whatever they are.</summary>
    public static bool IsEmoji(char letter) => char.IsSurrogate(letter) || Symbols.Contains(letter);
}
