using Quendrix.Game.Chat.Box;
using Quendrix.Game.Chat.Talks;
using Quendrix.Game.Club;
using Quendrix.Game.Core;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Pages;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Alliance;
using Quendrix.Model.Rewards;

namespace Quendrix.Game.Alliance.Helping;

/// <summary>Somebody lacks packs that the manager has. Whoever lacks fewest comes first: soon he has them all.</summary>
internal sealed class PackHelp : IAllianceHelp
{
    /// <summary>When one has all his packs, the next who lacks some takes his place.</summary>
    private readonly AnswerOnce once = new();

    public int Order => 0;

    public HelpCard? Find(AllianceManager manager)
    {
        var (own, now) = (manager.Own, DataManager.Instance.ServerTime);
        if (own is null || own.GiveItemTime.Date == now.Date && own.GiveItemCount >= DataManager.Instance.AllianceConfigHelper.GetGiveItemPerDay()) return null;
        var asking = PackRequests.Instance.Requests.Where(entry => entry.Key != own.ClubID && entry.Value.IsOpen(now)
            && PackRequests.HasPack(entry.Value.ItemType))
            .OrderBy(static entry => entry.Value.Amount).Select(entry => (manager.GetmemberInfo(entry.Key), entry.Value))
                .FirstOrDefault(static entry => entry.Item1 is not null);
        if (asking is not ({ } member, var request)) return null;
        once.Show([member.ClubID]);
        return Make(member, request);
    }

    private HelpCard Make(AllianceMemberInfo member, AllianceItemRequestedModel request)
    {
        var settings = DataManager.Instance.AllianceConfigHelper;
        var asked = settings.GetDefaultItemRequestAmount();
        var button = new TextButton(Localize("al_give"), () => once.Do(member.ClubID, () => Give(member, request.ItemType)))
        {
            Cost = new Amount(UIManager.IconOf(request.ItemType), settings.GetDefaultItemGivenPerTime()),
        };
        return new HelpCard(new EmblemImage { Emblem = member.ActiveEmblem }, Localize(KeyOf(request.ItemType), member.ManagerName),
            HelpCard.Earns(settings.GetDefaultFavourEarnByItemGiven()), new PackPips(asked - request.Amount, asked), button);
    }

    private static void Give(AllianceMemberInfo member, InAppItemType pack) => PackRequests.Instance.Give(member.ClubID, pack).WithLoader().Then(reply =>
    {
        var text = reply.ThankedBy is { } name ? Localize("al_thanks", name, UserManager.Instance.ClubData!.ManagerName)
            : Localize("al_given", member.ManagerName);
        IPageMenu.Current?.ShowBackDropPopup(text);
    });

    private static string KeyOf(InAppItemType item) => item switch
    {
        InAppItemType.HealthPack => "al_needs_health",
        InAppItemType.MoralePack => "al_needs_morale",
        _ => "al_needs_rest",
    };
}
