namespace Quendrix.Model.Chat.Wire;

/// <summary>The game's first message: who it is. The server has its own word on alliance and friends.</summary>
public sealed class LoginMessage : WireMessage
{
    public string? ClubID;
    public string? AllianceID;
    public List<string> FriendList = [];

    protected internal override void Pass(WireFields fields)
    {
        fields.Pass(ref ClubID);
        fields.Pass(ref AllianceID);
        fields.Pass(ref FriendList);
    }
}
