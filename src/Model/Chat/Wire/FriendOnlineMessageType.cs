namespace Quendrix.Model.Chat.Wire;

/// <summary>Why a game is told about a friend.</summary>
public enum FriendOnlineMessageType
{
    None,
    NewlyAdd,
    JustKick,
    Normal,
}
