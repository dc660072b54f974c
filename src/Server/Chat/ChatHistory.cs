using Quendrix.Model.Alliance;
using Quendrix.Model.Chat;
using Quendrix.Model.Social;
using Quendrix.Server.Data;

namespace Quendrix.Server.Chat;

/// <summary>What was said in a channel lately: in an alliance, between two friends, or by everybody.</summary>
[Kind("ChatHistory", CanBeLost = true)]
public sealed class ChatHistory
{
    private const int MostGifts = 10;

    /// <summary>The oldest first.</summary>
    public List<ChatMessageModel> Messages { get; set; } = [];

    /// <summary>How much was ever said here.</summary>
    public long Said { get; set; }

    /// <summary>How often something in the alliance has changed, said or not.</summary>
    public long Changes { get; set; }

    /// <summary>
    /// Messages to the members' games about packs that one has given another, by the number of the change. Only the latest
    /// matter.
    /// </summary>
    public Dictionary<long, string> Gifts { get; set; } = [];

    /// <summary>What managers of the computer's are about to say, with the time when they do.</summary>
    public List<ChatMessageModel> Coming { get; set; } = [];

    /// <summary>League to the last match day that they have talked about.</summary>
    public Dictionary<Guid, DateTime> TalkedAbout { get; set; } = [];

    public void Add(ChatMessageModel message)
    {
        Messages.Add(message);
        Said++;
        if (Messages.Count > Balance.Chats.LongestHistory) Messages.RemoveAt(0);
    }

    /// <summary>Something in the alliance has changed.</summary>
    /// <param name="gift">Tells it, when it was a pack from one member for another.</param>
    public void Change(ChatHubAllianceNotification? gift)
    {
        Changes++;
        if (gift is null) return;
        Gifts[Changes] = ChatHubMessageHelper.Write(gift);
        if (Gifts.Count > MostGifts) Gifts.Remove(Gifts.Keys.Min());
    }

    /// <summary>The messages after the first so many; those that are forgotten already are left out.</summary>
    public IEnumerable<ChatMessageModel> Since(long said) => Messages.Skip((int)Math.Max(0, Messages.Count - (Said - said)));

    /// <summary>Lets those speak whose time has come, and forgets what is over.</summary>
    internal void Settle(DateTime now)
    {
        foreach (var due in Coming.Where(message => message.Timestamp <= now).OrderBy(static message => message.Timestamp)) Add(due);
        Coming.RemoveAll(message => message.Timestamp <= now);
        Messages.RemoveAll(message => IsOver(message, now));
    }

    private static bool IsOver(ChatMessageModel message, DateTime now) => message.MessageType == ChatMessageType.MemberItemRequestedNotification
        && message.Timestamp.Date.AddDays(Balance.AllianceRules.Settings[AllianceConfigKeys.itemExpiredDay]) <= now.Date;
}
