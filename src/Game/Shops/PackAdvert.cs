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
/// Tells of the special packs once a day, when the manager comes back to the home page: first of the starter pack, and if he doesn't want
/// it, the next time of the event's. A manager who has just founded his club has better things to look at.
/// </summary>
internal sealed class PackAdvert : ILoginReward
{
    /// <summary>Holds the start of the day, by the device's clock, on which there was one.</summary>
    public const string LastDay = "SpecialPackShow1day";

    public int Order => 50;

    public LoginOccasion Occasion => LoginOccasion.Return;

    private static long Today => Stage.Current.Time.GetLocalNow().Date.Ticks;

    public IEnumerator<Wait> Offer()
    {
        if (UserManager.Instance.UserData!.JoinDate.Date >= DataManager.Instance.ServerTime.Date) yield break;
        var preferences = Stage.Current.Services.Preferences;
        if (long.TryParse(preferences.GetText(LastDay), CultureInfo.InvariantCulture, out var last) && last >= Today) yield break;
        SpecialPackConfig.Instance.InitSpecialPackConfig();
        yield return Wait.Until(static () => SpecialPackConfig.Instance.Finished);
        foreach (var type in new[] { SpecialPackType.StarterPack, SpecialPackType.EventPack })
        {
            yield return Wait.Until(static () => UIManager.inst?.IsGoodMoment(Page.Home) == true);
            if (SpecialOffer.FindAll(withEmpty: true).Find(offer => offer.Pack.PackType == type) is not { } offer) continue;
            preferences.Set(LastDay, Today.ToString(CultureInfo.InvariantCulture));
            var advert = UIManager.inst!.Interrupt(MakeAdvert(offer));
            yield return Wait.Until(() => !advert.IsOpen);
            if (advert is PackAdsPopup { HasLedToOffer: true }) yield break;
        }
    }

    internal static BasePopup MakeAdvert(SpecialOffer offer)
    {
        if (offer.Pack.PackItem.Count == 0) return new NewYearPopup(offer.Asset);
        if (offer.Pack.PackType == SpecialPackType.StarterPack) return new StarterPackAdsPopup(offer);
        return offer.Pack.Name.StartsWith(PackCampaign.Weekends, StringComparison.Ordinal) ? new WeekendPackAdsPopup(offer) : new EventPackAdsPopup(offer);
    }
}
