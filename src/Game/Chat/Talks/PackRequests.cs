using Quendrix.Engine.Layout;
using Quendrix.Game.Chat.Hub;
using Quendrix.Game.Core;
using Quendrix.Game.Net;
using Quendrix.Game.Services;
using Quendrix.Game.Ui;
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

    /// <summary>Null when he waits for nothing any more, or for something else by now.</summary>
    public AllianceItemRequestedModel? Find(Guid club, InAppItemType pack) =>
        requests.GetValueOrDefault(club) is { } request && request.ItemType == pack && DataManager.Instance.ServerTime < request.ExpriedDate ? request : null;

    /// <summary>Shows a request that the server doesn't know, until its next answer.</summary>
    internal void Pretend(Guid club, AllianceItemRequestedModel request) => requests[club] = request;

    public void Ask(InAppItemType pack) => NetworkController.Instance.RequestItem(pack).Otherwise(Explain).Then(reply =>
    {
        requests = reply.ItemRequestList;
        AnalyticManager.Instance.Report(AnalyticEventID.Chat_Item_Requested, ("itemType", pack));
    });

    /// <param name="from">Where the pack is seen leaving.</param>
    public void Give(Guid club, InAppItemType pack, Element from) => NetworkController.Instance.GiveItem(club).Otherwise(Explain).Then(reply =>
    {
        requests = reply.ItemRequestList;
        UserManager.Instance.AllianceCompactInfo = UserManager.Instance.AllianceCompactInfo with { TotalFavor = reply.CurrentFavour };
        AnalyticManager.Instance.Report(AnalyticEventID.Chat_Item_Gifted, ("itemType", pack), ("reqComplete", Find(club, pack) is not { Amount: > 0 }));
        if (from.IsShown) UIManager.inst!.FloatPop.SpawnFromObject(from, UIManager.IconOf(pack));
    });

    void IChatUI.OnAllianceChatConnected(Guid allianceID, List<ChatHubMessageBase> chatHistory) => Refresh();

    void IChatUI.OnAllianceMessageReceived(ChatHubMessageBase messageBase)
    {
        if (messageBase is ChatHubAllianceNotification) Refresh();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        ChatHubManager.Instance.AddChatUICallback(this);
    }

    private static void Explain(string error) => IPageMenu.Current?.ShowBackDropPopup(ServerError.Explain(error));

    private void Refresh() => NetworkController.Instance.GetItemRequestList().Quietly().Then(reply => requests = reply.ItemRequestList);
}
