using System.Globalization;
using Quendrix.Engine;
using Quendrix.Engine.Routines;
using Quendrix.Game.Core;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Pages;
using Quendrix.Game.Ui.Popups;
using Quendrix.Model.Rewards;
using Quendrix.Model.Shops;

namespace Quendrix.Game.Shops;

/// <summary>
/// One special pack is told of after a login, once a day. Who has gone on to play isn't called back, and who has just founded his club has
/// better things to look at.
/// </summary>
internal sealed class PackAdvert : ILoginReward
{
    /// <summary>Holds the start of the day, by the device's clock, on which there was one.</summary>
    public const string LastDay = "SpecialPackShow1day";

    public int Order => 50;

    private static long Today => Stage.Current.Time.GetLocalNow().Date.Ticks;

    public IEnumerator<Wait> Offer()
    {
        if (UserManager.Instance.UserData!.JoinDate.Date >= DataManager.Instance.ServerTime.Date) yield break;
        var preferences = Stage.Current.Services.Preferences;
        if (long.TryParse(preferences.GetText(LastDay), CultureInfo.InvariantCulture, out var last) && last >= Today) yield break;
        SpecialPackConfig.Instance.InitSpecialPackConfig();
        yield return Wait.Until(static () => SpecialPackConfig.Instance.Finished);
        yield return Wait.Until(static () => UIManager.inst is { IsSafeToSpawnExternalPopup: true } || IPageMenu.Current?.CurrentPage != Page.Home);
        if (IPageMenu.Current?.CurrentPage != Page.Home) yield break;
        if (SpecialOffer.FindAll(withEmpty: true).FirstOrDefault() is not { } offer) yield break;
        preferences.Set(LastDay, Today.ToString(CultureInfo.InvariantCulture));
        UIManager.inst!.Show(MakeAdvert(offer));
    }

    internal static BasePopup MakeAdvert(SpecialOffer offer)
    {
        if (offer.Pack.PackItem.Count == 0) return new NewYearPopup(offer.Asset);
        if (offer.Pack.PackType == SpecialPackType.StarterPack) return new StarterPackAdsPopup(offer);
        return offer.Pack.Name.StartsWith(PackCampaign.Weekends, StringComparison.Ordinal) ? new WeekendPackAdsPopup(offer) : new EventPackAdsPopup(offer);
    }
}
