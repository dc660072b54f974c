namespace Quendrix.Model.Chat.Wire;

/// <summary>Answers the login.</summary>
public sealed class LoginResponseMessange : WireMessage
{
    public bool IsSuccess;

    /// <summary>The clubs of the friends who are there now.</summary>
    public List<string> FriendOnlineList = [];

    protected internal override void Pass(WireFields fields)
    {
        fields.Pass(ref IsSuccess);
        fields.Pass(ref FriendOnlineList);
    }
}
