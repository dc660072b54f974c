using Quendrix.Game.Core;
using Quendrix.Game.Ui.Pages;
using Quendrix.Model.Club;

namespace Quendrix.Game.Club;

/// <summary>The manager's level has unlocked something in the shop.</summary>
internal sealed class ClubShopMark : IPageMark
{
    public string Page => Ui.Pages.Page.ClubShop;

    /// <summary>The highest level that did; 0 while nobody knows what there is.</summary>
    private static int UnlockedLevel => Items.Select(static item => item.ManagerLevelToUnlock)
        .Where(static level => level <= UserManager.Instance.ClubData!.ManagerLevel).DefaultIfEmpty().Max();

    private static IEnumerable<ClubItemData> Items =>
    [
        .. JerseyManager.AllUniqueJerseys ?? [], .. EmblemManager.AllUniqueEmblems ?? [],
    ];

    public PageNews? Find(DateTime now) => UnlockedLevel > 0 ? PageNews.Warning : null;

    public (string Key, string Value)? GetSubject(DateTime now) => ("MaxUnlockedManagerLevel", $"{UnlockedLevel}");
}
