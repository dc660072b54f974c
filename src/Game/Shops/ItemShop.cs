using Quendrix.Game.Ui;

namespace Quendrix.Game.Shops;

/// <summary>Leads to the shop for what is missing: tokens have one, and all that tokens buy has another.</summary>
internal sealed class ItemShop : IItemShop
{
    public void Open(UIManager.IconType type, decimal missing = 0)
    {
        var popups = UIManager.inst!;
        if (type == UIManager.IconType.Token)
        {
            if (popups.GetPopup<TokenPackPopup>() is null) popups.Show(new TokenPackPopup((int)missing));
        }
        else if (popups.GetPopup<ItemPackPopup>() is { } open) open.SetStartTab(type, missing);
        else popups.Show(new ItemPackPopup()).SetStartTab(type, missing);
    }
}
