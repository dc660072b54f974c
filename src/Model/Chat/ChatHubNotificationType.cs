namespace Quendrix.Model.Chat;

public enum ChatHubNotificationType
{
    None,
    RefreshAlliancePage,
    GiveItem,
}
