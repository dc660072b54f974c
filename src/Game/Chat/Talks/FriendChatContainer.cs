using Quendrix.Game.Chat.Hub;
using Quendrix.Game.Core;
using Quendrix.Model.Chat;
using Quendrix.Model.Social;

namespace Quendrix.Game.Chat.Talks;

/// <summary>The talk with one friend, and what is known of him.</summary>
public sealed class FriendChatContainer(Guid friendClubID) : ChatTalk($"{friendClubID}")
{
    public Guid FriendClubID => friendClubID;

    /// <summary>Null until the server has told it.</summary>
    public FriendDetail? Friend { get; internal set; }

    /// <summary>The talk outlives the friendship, as it may be open.</summary>
    public bool IsFriend => UserManager.Instance.ClubData!.FriendList.Contains(FriendClubID);

    public bool IsOnline { get; internal set; }

    public bool HasDisplayedMessage => Entries.Count > 0;

    public override string? Obstacle => !IsFriend ? Localize("error_no_friend")
        : Hub.ChatConnectionStatus != ChatHubManager.ConnectionStatus.Connected ? Localize("chat_currently_unavailable")
        : IsOnline ? null : Localize("friend_offline");

    public override string Invitation => Localize("chat_write_friend", Friend?.ManagerName ?? "");

    /// <summary>A friend who has written last stands first, then whoever is there, then the better ones.</summary>
    internal (DateTime, bool, int, int) Rank =>
        (Entries.LastOrDefault()?.Time ?? default, IsOnline, Friend?.ManagerLevel ?? 0, Friend?.LeagueLevel ?? 0);

    internal bool HasRequestedFriendDetail { get; set; }

    /// <summary>Clubs and managers change their names. What he writes carries the new ones.</summary>
    internal void Hear(ChatHubMessageBase message)
    {
        if (message.SenderClubID == FriendClubID && Friend is { } friend)
            (friend.ManagerName, friend.ClubName) = (message.SenderManagerName, message.SenderClubName);
        Add(message);
    }

    protected override void Send(string text) => Hub.SendDirectTextMessage(text, FriendClubID);
}
