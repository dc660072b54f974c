using Quendrix.Game.Core;
using Quendrix.Game.Ui.Popups;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Account;
using static Quendrix.Game.Ui.UIManager;

namespace Quendrix.Game.Ui;

/// <summary>Leads a manager who can't pay to where he gets more, before he asks the server in vain.</summary>
public static class Purse
{
    private static UserData User => UserManager.Instance.UserData!;

    /// <returns>Whether there is enough.</returns>
    public static bool CheckCash(decimal price) => Check(IconType.Money, price, User.money);

    /// <inheritdoc cref="CheckCash"/>
    public static bool CheckTokens(int price) => Check(IconType.Token, price, User.goldCoin);

    public static void GetMore(IconType type)
    {
        if (IItemShop.Current is { } shop) shop.Open(type);
        else ComingSoon.Tell();
    }

    private static bool Check(IconType type, decimal price, decimal has)
    {
        // Who has debts can still take what costs nothing.
        if (price <= 0 || price <= has) return true;
        if (IItemShop.Current is { } shop) shop.Open(type, price - has);
        else TellShortage(type, price, has);
        return false;
    }

    private static void TellShortage(IconType type, decimal price, decimal has) => UIManager.inst!.Show(new MessagePopup(
        Localize("error_title"), Localize(type == IconType.Money ? "not_enough_cash" : "not_enough_tokens", type.Format(price), type.Format(has))));
}
