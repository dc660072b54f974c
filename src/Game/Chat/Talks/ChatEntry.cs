using Quendrix.Game.Core;
using Quendrix.Model.Chat;

namespace Quendrix.Game.Chat.Talks;

/// <summary>One message as a talk shows it.</summary>
public sealed class ChatEntry(ChatHubMessageBase message)
{
    public ChatHubMessageBase Message => message;

    public bool IsOwn { get; } = message.SenderClubID == UserManager.Instance.ClubData?.ID;

    public DateTime Time { get; } = TimeFormat.ToLocal(message.Date);

    /// <summary>What stands in the bubble.</summary>
    public string Text { get; private set; } = ChatTexts.Of(message);

    /// <summary>Null while an own message is on its way.</summary>
    public bool? HasArrived { get; set; } = true;

    /// <summary>It has a line with the day above it.</summary>
    public bool IsFirstOfDay { get; set; }

    /// <summary>It appears once with a motion.</summary>
    public bool IsNew { get; set; }

    /// <summary>As it was last measured: at which width, and with the day or without.</summary>
    internal (float Width, bool HasDay, float Height) Measured { get; set; }

    /// <summary>The game speaks another language now, and so do the computer's managers.</summary>
    internal void Translate() => (Text, Measured) = (ChatTexts.Of(message), default);
}
