using Quendrix.Game.Chat.Hub;
using Quendrix.Game.Core;
using Quendrix.Game.Net;
using Quendrix.Game.Services;
using Quendrix.Game.Ui.Pages;
using Quendrix.Model.Alliance;
using Quendrix.Model.Chat;
using Quendrix.Model.Rewards;

namespace Quendrix.Game.Chat.Talks;

/// <summary>Which members of the alliance wait for packs, and how many are still missing.</summary>
public sealed class PackRequests : Singleton<PackRequests>, IChatUI
{
    private Dictionary<Guid, AllianceItemRequestedModel> requests = [];

    /// <summary>How many packs a member asks for.</summary>
    public static int Total => DataManager.Instance.AllianceConfigHelper.GetDefaultItemRequestAmount();

    /// <summary>One at a time.</summary>
    public static bool HasPack(InAppItemType pack)
    {
        var user = UserManager.Instance.UserData!;
        return pack switch
        {
            InAppItemType.HealthPack => user.healthPacks,
            InAppItemType.MoralePack => user.moralePacks,
            _ => user.recoveryPacks,
        } >= DataManager.Instance.AllianceConfigHelper.GetDefaultItemGivenPerTime();
    }

    /// <summary>Told when a member was given packs by another one.</summary>
    public event Action<ChatHubAllianceNotification>? Given;

    /// <summary>Null when he waits for nothing any more, or has asked again since.</summary>
    /// <param name="asked">When he said so.</param>
    public AllianceItemRequestedModel? Find(Guid club, InAppItemType pack, DateTime asked) =>
        requests.GetValueOrDefault(club) is { } request && request.ItemType == pack && DataManager.Instance.ServerTime < request.ExpriedDate
        && asked >= request.ExpriedDate.AddDays(-DataManager.Instance.AllianceConfigHelper.GetItemExpiredDay()) ? request : null;

    /// <summary>Shows a request that the server doesn't know, until its next answer.</summary>
    internal void Pretend(Guid club, AllianceItemRequestedModel request) => requests[club] = request;

    public void Ask(InAppItemType pack) => NetworkController.Instance.RequestItem(pack).Otherwise(Explain).Then(reply =>
    {
        requests = reply.ItemRequestList;
        AnalyticManager.Instance.Report(AnalyticEventID.Chat_Item_Requested, ("itemType", pack));
    });

    public ServerCall<ItemGivenReply> Give(Guid club, InAppItemType pack) => NetworkController.Instance.GiveItem(club).Otherwise(Explain).Then(reply =>
    {
        requests = reply.ItemRequestList;
        UserManager.Instance.AllianceCompactInfo = UserManager.Instance.AllianceCompactInfo with { TotalFavor = reply.CurrentFavour };
        AnalyticManager.Instance.Report(AnalyticEventID.Chat_Item_Gifted, ("itemType", pack), ("reqComplete", !requests.TryGetValue(club, out var request) || request.Amount == 0));
    });

    void IChatUI.OnAllianceChatConnected(Guid allianceID, List<ChatHubMessageBase> chatHistory) => Refresh();

    void IChatUI.OnAllianceMessageReceived(ChatHubMessageBase messageBase)
    {
        if (messageBase is not ChatHubAllianceNotification news) return;
        if (news.NotificationType == ChatHubNotificationType.GiveItem) Given?.Invoke(news);
        else Refresh();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        ChatHubManager.Instance.AddChatUICallback(this);
    }

    private static void Explain(string error) => IPageMenu.Current?.ShowBackDropPopup(ServerError.Explain(error));

    private void Refresh() => NetworkController.Instance.GetItemRequestList().Quietly().Then(reply => requests = reply.ItemRequestList);
}
