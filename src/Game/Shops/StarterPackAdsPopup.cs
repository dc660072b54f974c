namespace Quendrix.Game.Shops;

/// <summary>Welcomes a new manager with a pack for his team.</summary>
public sealed class StarterPackAdsPopup : PackAdsPopup
{
    internal StarterPackAdsPopup(SpecialOffer offer) : base(offer, Localize("starter_pack_advert"))
    {
    }
}
