namespace Quendrix.Model.Chat.Wire;

/// <summary>Two clubs have become friends.</summary>
public sealed class AcceptFriendMessage : WireMessage
{
    public string? ClubID;
    public string? FriendClubID;

    protected internal override void Pass(WireFields fields)
    {
        fields.Pass(ref ClubID);
        fields.Pass(ref FriendClubID);
    }
}
