namespace Quendrix.Model.Chat.Wire;

/// <summary>Two clubs are friends no more.</summary>
public sealed class RemoveFriendMessage : WireMessage
{
    public string? ClubID;
    public string? FriendClubID;

    protected internal override void Pass(WireFields fields)
    {
        fields.Pass(ref ClubID);
        fields.Pass(ref FriendClubID);
    }
}
