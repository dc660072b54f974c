using Quendrix.Game.Chat.Hub;
using Quendrix.Model.Chat;

namespace Quendrix.Game.Alliance;

/// <summary>Hears in the chat that others have changed something. Nobody else's game is asked for more than it shows.</summary>
partial class AllianceManager : IChatUI
{
    protected override void OnCreated()
    {
        base.OnCreated();
        ChatHubManager.Instance.AddChatUICallback(this);
    }

    void IChatUI.OnAllianceMessageReceived(ChatHubMessageBase messageBase)
    {
        if (messageBase is not ChatHubAllianceNotification { NotificationType: ChatHubNotificationType.RefreshAlliancePage } news) return;
        // Whether it is true, the game server knows.
        if (news.kickedClubNames.Contains(Club.Name)) CheckMembership();
        else if (AlliancePage.Instance is { IsShown: true }) Refresh();
    }

    /// <summary>The line may be bad, or the club was removed.</summary>
    void IChatUI.OnAllianceChatDisconnected()
    {
        if (Core.UserManager.Instance.ClubData?.JoinedAlliance == true) CheckMembership();
    }
}
