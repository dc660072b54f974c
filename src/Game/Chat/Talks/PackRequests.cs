using Quendrix.Game.Chat.Hub;
using Quendrix.Game.Core;
using Quendrix.Game.Net;
using Quendrix.Game.Services;
using Quendrix.Game.Ui.Pages;
using Quendrix.Model.Alliance;
using Quendrix.Model.Chat;
using Quendrix.Model.Rewards;

namespace Quendrix.Game.Chat.Talks;

/// <summary>Members of an alliance give each other packs: who waits for some, and how many are still missing.</summary>
public sealed class PackRequests : Singleton<PackRequests>, IChatUI
{
    /// <summary>By the club that has asked. Those that are filled stay until they expire.</summary>
    public Dictionary<Guid, AllianceItemRequestedModel> Requests { get; internal set; } = [];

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

    /// <summary>The manager has asked for packs, and can't again until that has expired.</summary>
    public bool HasAsked => Requests.TryGetValue(UserManager.Instance.ClubData!.ID, out var request) && DataManager.Instance.ServerTime < request.ExpriedDate;

    /// <summary>Null when he waits for nothing any more, or has asked again since.</summary>
    /// <param name="asked">When he said so.</param>
    public AllianceItemRequestedModel? Find(Guid club, InAppItemType pack, DateTime asked) =>
        Requests.GetValueOrDefault(club) is { } request && request.ItemType == pack && DataManager.Instance.ServerTime < request.ExpriedDate
        && asked >= request.ExpriedDate.AddDays(-DataManager.Instance.AllianceConfigHelper.GetItemExpiredDay()) ? request : null;

    /// <summary>Shows a request that the server doesn't know, until its next answer.</summary>
    internal void Pretend(Guid club, AllianceItemRequestedModel request) => Requests[club] = request;

    public ServerCall<ItemRequestReply> Ask(InAppItemType pack) => NetworkController.Instance.RequestItem(pack).Otherwise(Explain).Then(reply =>
    {
        Requests = reply.ItemRequestList;
        AnalyticManager.Instance.Report(AnalyticEventID.Chat_Item_Requested, ("itemType", pack));
    });

    public ServerCall<ItemGivenReply> Give(Guid club, InAppItemType pack) => NetworkController.Instance.GiveItem(club).Otherwise(Explain).Then(reply =>
    {
        Requests = reply.ItemRequestList;
        UserManager.Instance.AllianceCompactInfo = UserManager.Instance.AllianceCompactInfo with { TotalFavor = reply.CurrentFavour };
        AnalyticManager.Instance.Report(AnalyticEventID.Chat_Item_Gifted, ("itemType", pack),
            ("reqComplete", !Requests.TryGetValue(club, out var request) || request.Amount == 0));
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

    /// <summary>Somebody else was faster, most often.</summary>
    private void Explain(string error)
    {
        IPageMenu.Current?.ShowBackDropPopup(ServerError.Explain(error));
        Refresh();
    }

    private void Refresh() => NetworkController.Instance.GetItemRequestList().Quietly().Then(reply => Requests = reply.ItemRequestList);
}
