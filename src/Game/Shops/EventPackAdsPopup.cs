namespace Quendrix.Game.Shops;

/// <summary>Tells of the pack of a feast.</summary>
public sealed class EventPackAdsPopup : PackAdsPopup
{
    internal EventPackAdsPopup(SpecialOffer offer) : base(offer, offer.Asset.Detail)
    {
    }
}
