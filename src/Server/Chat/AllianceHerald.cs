using Quendrix.Model.Account;
using Quendrix.Model.Alliance;
using Quendrix.Model.Chat;
using Quendrix.Model.Rewards;
using Quendrix.Server.Alliance;
using Quendrix.Server.Alliance.Sponsors;
using Quendrix.Server.Data;
using Quendrix.Server.Events;

namespace Quendrix.Server.Chat;

/// <summary>
/// Tells the members of an alliance in their talk what has happened there. Whoever is connected reads it within a second.
/// </summary>
internal sealed class AllianceHerald : IHearsOf<AllianceNews>
{
    public void Hear(Work work, AllianceNews happened)
    {
        var history = work.GetOrAdd<ChatHistory>(happened.Alliance);
        history.Change(happened is ItemGiven gift ? Describe(work.Look<ClubData>(gift.Club), gift) : null);
        if (Describe(work, happened) is not { } message) return;
        var (club, time) = (work.Look<ClubData>(FindSender(work, happened)), happened.Time);
        // Games tell messages apart by club and time.
        while (history.Messages.Exists(known => known.Timestamp == time && known.MemberID == club.ID)) time = time.AddTicks(1);
        (message.Date, message.SenderClubID, message.SenderClubName, message.SenderManagerName) = (time, club.ID, club.Name, club.ManagerName);
        history.Add(new ChatMessageModel(time, club.ID, ChatHubMessageHelper.KeptAs(message)!.Value, ChatHubMessageHelper.Write(message)));
    }

    /// <summary>Whoever has got another role reads of it: his own messages nobody counts as new.</summary>
    private static Guid FindSender(Work work, AllianceNews news) => news switch
    {
        CaptainReplaced replaced => replaced.OldCaptain,
        ViceCaptainPromoted or ViceCaptainDemoted => work.Look<AllianceData>(news.Alliance).Captain,
        _ => news.Club,
    };

    private static ChatHubAllianceNotification Describe(ClubData giver, ItemGiven gift) => new()
    {
        NotificationType = ChatHubNotificationType.GiveItem, TargetClubID = gift.Receiver, Date = gift.Time,
        SenderClubID = giver.ID, SenderClubName = giver.Name, SenderManagerName = giver.ManagerName,
    };

    /// <summary>Null for what needn't be said.</summary>
    private static ChatHubMessageBase? Describe(Work work, AllianceNews news) => news switch
    {
        AllianceRose rose => Announce(AllianceAnnouncementType.AllianceLevelUp, (ChatHubMessageKeys.allianceLevelKey, $"{rose.Level}")),
        MemberJoined => AnnounceMember(work, AllianceAnnouncementType.MemberJoined, news.Club),
        MemberLeft => AnnounceMember(work, AllianceAnnouncementType.MemberLeft, news.Club),
        MemberRemoved => AnnounceMember(work, AllianceAnnouncementType.MemberRemoved, news.Club),
        ViceCaptainPromoted => AnnounceMember(work, AllianceAnnouncementType.ViceCaptainPromotion, news.Club),
        ViceCaptainDemoted => AnnounceMember(work, AllianceAnnouncementType.ViceCaptainDemotion, news.Club),
        CaptainReplaced replaced => AnnounceMember(work, AllianceAnnouncementType.CaptainReplaced, news.Club,
            (ChatHubMessageKeys.oldCaptainClubNameKey, work.Look<ClubData>(replaced.OldCaptain).Name),
            (ChatHubMessageKeys.oldCaptainManagerNameKey, work.Look<ClubData>(replaced.OldCaptain).ManagerName)),
        SponsorChanged change => Announce(
            change.IsSigned ? AllianceAnnouncementType.AllianceSponsorsSigned : AllianceAnnouncementType.AllianceSponsorsUnsigned),
        ItemRequested request => new ChatHubAllianceItemRequest { RequestedItem = ItemPacks.InChat[request.Item] },
        _ => null,
    };

    private static ChatHubAllianceAnnouncement AnnounceMember(Work work, AllianceAnnouncementType type, Guid member, params ReadOnlySpan<(string, string)> more)
    {
        var club = work.Look<ClubData>(member);
        return Announce(type, [(ChatHubMessageKeys.clubNameKey, club.Name), (ChatHubMessageKeys.managerNameKey, club.ManagerName), .. more]);
    }

    private static ChatHubAllianceAnnouncement Announce(AllianceAnnouncementType type, params ReadOnlySpan<(string Key, string Value)> parameters)
    {
        var news = new ChatHubAllianceAnnouncement { AnnouncementType = type };
        foreach (var (key, value) in parameters) news.CustomParameters[key] = value;
        return news;
    }
}
