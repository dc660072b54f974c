using Quendrix.Model.Account;
using Quendrix.Model.Chat;
using Quendrix.Model.Rewards;
using Quendrix.Server.Data;

namespace Quendrix.Server.Chat;

/// <summary>
/// Tells the members of an alliance in their chat what has happened there; who is connected reads it within a second. Their games look
/// anew at the alliance then.
/// </summary>
public static class AllianceChat
{
    /// <param name="club">Whom it is about, as the member who has joined.</param>
    /// <param name="parameters">By the names in <see cref="ChatHubMessageKeys"/>, for what isn't said by the club itself.</param>
    public static void Announce(Work work, Guid alliance, AllianceAnnouncementType what, Guid club, params (string Key, string Value)[] parameters)
    {
        var about = work.Look<ClubData>(club);
        var message = new ChatHubAllianceAnnouncement
        {
            AnnouncementType = what,
            CustomParameters = { [ChatHubMessageKeys.clubNameKey] = about.Name, [ChatHubMessageKeys.managerNameKey] = about.ManagerName },
        };
        foreach (var (key, value) in parameters) message.CustomParameters[key] = value;
        Say(work, alliance, club, message);
    }

    /// <summary>A member asks the others for packs.</summary>
    public static void AskFor(Work work, Guid alliance, Guid club, ItemPackType packs) =>
        Say(work, alliance, club, new ChatHubAllianceItemRequest { RequestedItem = packs });

    private static void Say(Work work, Guid alliance, Guid club, ChatHubMessageBase message)
    {
        var sender = work.Look<ClubData>(club);
        (message.Date, message.SenderClubID, message.SenderClubName, message.SenderManagerName) = (work.Now, club, sender.Name, sender.ManagerName);
        work.GetOrAdd<ChatHistory>(alliance).Add(new ChatMessageModel(work.Now, club, ChatHubMessageHelper.KeptAs(message)!.Value, ChatHubMessageHelper.Write(message)));
    }
}
