using System.Diagnostics;
using System.Diagnostics.CodeAnalysis;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;
using Quendrix.Model.Social;

namespace Quendrix.Model.Chat;

/// <summary>Turns chat messages into the text that travels, and back.</summary>
public static class ChatHubMessageHelper
{
    private const string messageTypeKey = "MessageType";
    private const string valueKey = "Value";

    /// <summary>Texts that look like dates stay as they were typed.</summary>
    private static readonly JsonSerializerSettings Format = new()
    {
        DateParseHandling = DateParseHandling.None, DateTimeZoneHandling = DateTimeZoneHandling.Utc,
    };

    public static string Write(ChatHubMessageBase message) =>
        new JObject { [messageTypeKey] = (int)message.Type, [valueKey] = JObject.FromObject(message) }.ToString();

    /// <returns>False for whatever isn't the text of a message.</returns>
    public static bool TryGetChatHubMessageBase(string? jsonString, [NotNullWhen(true)] out ChatHubMessageBase? messageBase)
    {
        messageBase = null;
        if (string.IsNullOrEmpty(jsonString)) return false;
        try
        {
            var envelope = JsonConvert.DeserializeObject<JObject>(jsonString, Format);
            var type = envelope?[messageTypeKey]?.ToObject<ChatHubMessageBaseType>() ?? ChatHubMessageBaseType.None;
            if (ClassOf(type) is { } kind && envelope![valueKey] is JObject value)
                messageBase = (ChatHubMessageBase?)value.ToObject(kind, JsonSerializer.Create(Format));
            if (messageBase is null) Trace.TraceWarning($"A chat message of type {type} can't be read.");
        }
        catch (Exception exception) when (exception is JsonException or ArgumentException or FormatException or InvalidCastException or OverflowException)
        {
            Trace.TraceWarning($"A chat message can't be read: {exception.Message}");
        }
        return messageBase is not null;
    }

    /// <summary>As what a message is kept; null for those that aren't.</summary>
    public static ChatMessageType? KeptAs(ChatHubMessageBase message) => message switch
    {
        ChatHubTextMessage => ChatMessageType.ChatMessage,
        ChatHubAllianceItemRequest => ChatMessageType.MemberItemRequestedNotification,
        ChatHubAllianceAnnouncement announcement => KeptAs(announcement.AnnouncementType),
        _ => null,
    };

    private static ChatMessageType? KeptAs(AllianceAnnouncementType announcement) => announcement switch
    {
        AllianceAnnouncementType.AllianceLevelUp => ChatMessageType.LevelupNotification,
        AllianceAnnouncementType.AllianceSponsorsSigned => ChatMessageType.SponsorSignedNotification,
        AllianceAnnouncementType.AllianceSponsorsUnsigned => ChatMessageType.SponsorUnsignedNotification,
        AllianceAnnouncementType.MemberJoined => ChatMessageType.MemberJoinedNotification,
        AllianceAnnouncementType.MemberLeft => ChatMessageType.MemberLeftNotification,
        AllianceAnnouncementType.MemberRemoved => ChatMessageType.MemberRemovedNotification,
        AllianceAnnouncementType.CaptainReplaced => ChatMessageType.CaptainReplacedNotification,
        AllianceAnnouncementType.ViceCaptainPromotion => ChatMessageType.AlliancePromotedNotification,
        AllianceAnnouncementType.ViceCaptainDemotion => ChatMessageType.AllianceDemotedNotification,
        AllianceAnnouncementType.CaptainRemoved => ChatMessageType.CaptainRemovedNotification,
        _ => null,
    };

    private static Type? ClassOf(ChatHubMessageBaseType type) => type switch
    {
        ChatHubMessageBaseType.TextMessage => typeof(ChatHubTextMessage),
        ChatHubMessageBaseType.AllianceItemRequest => typeof(ChatHubAllianceItemRequest),
        ChatHubMessageBaseType.AllianceAnnouncement => typeof(ChatHubAllianceAnnouncement),
        ChatHubMessageBaseType.AllianceNotification => typeof(ChatHubAllianceNotification),
        _ => null,
    };
}
