using Quendrix.Game.Core;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Popups;
using Quendrix.Model.Account;

namespace Quendrix.Game.Players;

/// <summary>Tells a manager who can't pay before he asks the server in vain.</summary>
internal static class Purse
{
    private static UserData User => UserManager.Instance.UserData!;

    /// <returns>Whether there is enough.</returns>
    public static bool CheckCash(decimal price) => price <= User.money || Tell(Localize("not_enough_cash", Format(price), Format(User.money)));

    /// <inheritdoc cref="CheckCash"/>
    public static bool CheckTokens(int price) => price <= User.goldCoin || Tell(Localize("not_enough_tokens", price, User.goldCoin));

    private static bool Tell(string text)
    {
        UIManager.inst!.Show(new MessagePopup(Localize("error_title"), text));
        return false;
    }

    private static string Format(decimal cash) => cash.FormatNumberToMillions(isPositiveOnly: false);
}
