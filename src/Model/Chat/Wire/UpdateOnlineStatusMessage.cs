namespace Quendrix.Model.Chat.Wire;

/// <summary>A friend has come or gone, or somebody has become one.</summary>
public sealed class UpdateOnlineStatusMessage : WireMessage
{
    public FriendOnlineMessageType OnlineMessageType;
    public string? ClubID;
    public bool IsOnline;

    protected internal override void Pass(WireFields fields)
    {
        fields.Pass(ref OnlineMessageType);
        fields.Pass(ref ClubID);
        fields.Pass(ref IsOnline);
    }
}
