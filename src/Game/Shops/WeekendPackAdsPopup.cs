namespace Quendrix.Game.Shops;

/// <summary>Tells of the pack of this weekend.</summary>
public sealed class WeekendPackAdsPopup : PackAdsPopup
{
    internal WeekendPackAdsPopup(SpecialOffer offer) : base(offer, Localize("weekend_pack_advert"))
    {
    }
}
