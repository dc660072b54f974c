using Quendrix.Game.Chat.Hub;
using Quendrix.Game.Core;
using Quendrix.Model.Chat;

namespace Quendrix.Game.Alliance;

/// <summary>Hears in the chat that others have changed something. Nobody's game asks for more than it shows.</summary>
partial class AllianceManager : IChatUI
{
    /// <summary>Others have changed something. For those who show what isn't loaded with the page.</summary>
    public event Action? OthersActed;

    protected override void OnCreated()
    {
        base.OnCreated();
        ChatHubManager.Instance.AddChatUICallback(this);
    }

    void IChatUI.OnAllianceChatConnected(Guid allianceID, List<ChatHubMessageBase> chatHistory) => LookForNews();

    void IChatUI.OnAllianceMessageReceived(ChatHubMessageBase messageBase)
    {
        if (messageBase is not ChatHubAllianceNotification { NotificationType: ChatHubNotificationType.RefreshAlliancePage } news) return;
        // Whether it is true, the game server knows.
        if (news.kickedClubNames.Contains(Club.Name)) CheckMembership();
        else if (AlliancePage.Instance is not { IsShown: true }) LookForNews();
        else
        {
            Refresh();
            OthersActed?.Invoke();
        }
    }

    /// <summary>The line may be bad, or the club was removed.</summary>
    void IChatUI.OnAllianceChatDisconnected()
    {
        if (UserManager.Instance.ClubData?.JoinedAlliance == true) CheckMembership();
    }

    /// <summary>Wherever a member is, the menu tells him of prizes, and leaders of clubs that want to join. He may have become one just now.</summary>
    private static void LookForNews() => Server.GetAlliance(Club.AllianceID, Club.ID).Quietly().Then(Instance.Take);
}
