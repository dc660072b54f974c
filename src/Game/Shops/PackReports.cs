using System.Globalization;
using Quendrix.Engine;
using Quendrix.Game.Core;
using Quendrix.Game.Services;
using Quendrix.Game.Ui.Pages;
using Quendrix.Model.Rewards;

namespace Quendrix.Game.Shops;

/// <summary>Notes which packs managers buy, and which they only look at.</summary>
internal static class PackReports
{
    /// <param name="had">What the club had of it before.</param>
    /// <param name="tokens">What it had of them before.</param>
    public static void ItemsPurchased(InAppPackage package, decimal had, int tokens)
    {
        var (preferences, key) = (Stage.Current.Services.Preferences, $"ItemTotalTokenSpent|{UserManager.Instance.UserData!.ID}");
        _ = int.TryParse(preferences.GetText(key), CultureInfo.InvariantCulture, out var spent);
        var total = (spent + package.Cost).ToString(CultureInfo.InvariantCulture);
        preferences.Set(key, total);
        AnalyticManager.Instance.Report(Events(package.ItemType).Bought, ("itemPurchased", $"{package.Amount}"), ("itemBefore", $"{had:0}"),
            ("gbarSpent", package.Cost), ("gbarBefore", tokens), ("screenVisit", IPageMenu.Current?.CurrentPage), ("totalGBarSpent", total));
    }

    public static void ItemsSelectedAndNotBuy(InAppPackage package) => AnalyticManager.Instance.Report(
        Events(package.ItemType).Left, ("packageName", package.PackageName), ("screenVisit", IPageMenu.Current?.CurrentPage));

    private static (AnalyticEventID Bought, AnalyticEventID Left) Events(InAppItemType type) => type switch
    {
        InAppItemType.HealthPack => (AnalyticEventID.Health_Packs_Purchased, AnalyticEventID.Health_Packs_Selected_Not_Buy),
        InAppItemType.RestPack => (AnalyticEventID.Rest_Packs_Purchased, AnalyticEventID.Rest_Packs_Selected_Not_Buy),
        InAppItemType.MoralePack => (AnalyticEventID.Morale_Boosters_Purchased, AnalyticEventID.Morale_Boosters_Selected_Not_Buy),
        _ => (AnalyticEventID.Cash_Purchased, AnalyticEventID.Cash_Selected_Not_Buy),
    };
}
