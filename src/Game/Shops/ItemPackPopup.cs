using Quendrix.Engine.Layout;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Popups;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Rewards;

namespace Quendrix.Game.Shops;

/// <summary>Sells cash and packs for tokens. A video earns a small one.</summary>
public sealed class ItemPackPopup : BasePopup
{
    private static readonly (InAppItemType Type, string Name)[] Kinds =
    [
        (InAppItemType.Cash, "cash"), (InAppItemType.HealthPack, "health_packs"), (InAppItemType.MoralePack, "morale_boosters"),
        (InAppItemType.RestPack, "rest_packs"),
    ];

    private readonly TabPages pages;

    public ItemPackPopup()
    {
        pages = new TabPages([.. Kinds.Select(kind => (Localize(kind.Name), (Func<Element>)(() => new ItemPackContent(kind.Type, this))))]);
        Frame = new PopupFrame(Localize("items"), width: 1280) { Padding = default, Body = [pages] };
        pages.Tabs.Changed.Add(_ =>
        {
            // What is missing is missing of the kind that the popup was opened for.
            Frame.Subtitle = "";
            foreach (var card in pages.All<ItemPackageDetail>()) card.TurnBack();
        });
        isClickOverlayToclose = false;
    }

    /// <summary>Something was bought while the popup was open: whoever looks on has not decided against it.</summary>
    internal bool HasAlreadyPurchasedItemWhileActive { get; set; }

    /// <param name="missing">What the manager needs more than he has.</param>
    public void SetStartTab(UIManager.IconType type, decimal missing)
    {
        pages.Tabs.Chosen = Math.Max(0, Array.FindIndex(Kinds, kind => UIManager.IconOf(kind.Type) == type));
        if (missing > 0) Frame.Subtitle = Localize("shop_missing", type.Format(missing));
    }
}
