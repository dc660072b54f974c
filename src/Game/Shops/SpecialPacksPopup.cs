using Quendrix.Engine.Layout;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Popups;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Rewards;

namespace Quendrix.Game.Shops;

/// <summary>Shows the special packs on offer, each on a page of its own.</summary>
public sealed class SpecialPacksPopup : BasePopup
{
    private SpecialPacksPopup(List<SpecialOffer> offers, int first)
    {
        var pages = new TabPages([.. offers.Select(offer => (offer.Asset.Title, (Func<Element>)(() => new SpecialPacksContent(offer, this))))]);
        pages.Tabs.Active = offers.Count > 1;
        pages.Tabs.Chosen = first;
        Frame = new PopupFrame(offers.Count > 1 ? Localize("special_offers") : offers[0].Asset.Title, width: 1100) { Padding = default, Body = [pages] };
    }

    /// <summary>Does nothing when there is no offer any more.</summary>
    /// <param name="pack">The one to begin with.</param>
    public static void Open(SpecialPack? pack = null)
    {
        if (SpecialOffer.FindAll() is { Count: > 0 } offers)
            UIManager.inst!.Show(new SpecialPacksPopup(offers, Math.Max(0, offers.FindIndex(offer => offer.Pack == pack))));
    }
}
