using Quendrix.Game.Core.Localization;
using Quendrix.Model.Chat;
using static Quendrix.Model.Chat.ChatHubMessageKeys;

namespace Quendrix.Game.Chat.Talks;

/// <summary>Puts messages into words.</summary>
internal static class ChatTexts
{
    public static string Of(ChatHubMessageBase message) => message switch
    {
        ChatHubTextMessage text when text.CustomParameters.TryGetValue(phraseKey, out var count) => Speak(text, count),
        ChatHubTextMessage text => text.TextMessage,
        ChatHubAllianceAnnouncement announcement => Announce(announcement),
        _ => "",
    };

    /// <summary>The computer's managers speak every language.</summary>
    private static string Speak(ChatHubTextMessage text, string count)
    {
        if (!LocalizationManager.Instance.HasText(text.TextMessage) || !int.TryParse(count, out var values)) return text.TextMessage;
        return LocalizationManager.Instance.GetText(text.TextMessage, [.. Enumerable.Range(0, values).Select(value => Get(text, $"{value}"))]);
    }

    private static string Announce(ChatHubAllianceAnnouncement news)
    {
        var (member, before) = (NameOf(news, managerNameKey, clubNameKey), NameOf(news, oldCaptainManagerNameKey, oldCaptainClubNameKey));
        return news.AnnouncementType switch
        {
            AllianceAnnouncementType.AllianceLevelUp => Localize("chat_news_level", Get(news, allianceLevelKey)),
            AllianceAnnouncementType.AllianceSponsorsSigned => Localize("chat_news_sponsor_signed"),
            AllianceAnnouncementType.AllianceSponsorsUnsigned => Localize("chat_news_sponsor_unsigned"),
            AllianceAnnouncementType.MemberJoined => Localize("chat_news_joined", member),
            AllianceAnnouncementType.MemberLeft => Localize("chat_news_left", member),
            AllianceAnnouncementType.MemberRemoved => Localize("chat_news_removed", member),
            AllianceAnnouncementType.CaptainReplaced => Localize("chat_news_captain", member, before),
            AllianceAnnouncementType.ViceCaptainPromotion => Localize("chat_news_promoted", member),
            AllianceAnnouncementType.ViceCaptainDemotion => Localize("chat_news_demoted", member),
            AllianceAnnouncementType.CaptainRemoved => Localize("chat_news_captain_removed", member, before),
            _ => "",
        };
    }

    private static string NameOf(ChatHubMessageBase message, string manager, string club) =>
        Localize("chat_display_name", Get(message, manager), Get(message, club));

    private static string Get(ChatHubMessageBase message, string key) => message.CustomParameters.GetValueOrDefault(key, "");
}
