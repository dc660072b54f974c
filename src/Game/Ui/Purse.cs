using Quendrix.Game.Core;
using Quendrix.Game.Net;
using Quendrix.Model.Account;
using static Quendrix.Game.Ui.UIManager;

namespace Quendrix.Game.Ui;

/// <summary>Leads a manager who can't pay to where he gets more, before he asks the server in vain.</summary>
public static class Purse
{
    private static UserData User => UserManager.Instance.UserData!;

    /// <returns>Whether there is enough.</returns>
    public static bool CheckCash(decimal price) => Check(IconType.Money, price);

    /// <inheritdoc cref="CheckCash"/>
    public static bool CheckTokens(int price) => Check(IconType.Token, price);

    /// <inheritdoc cref="CheckCash"/>
    public static bool Check(IconType type, decimal price)
    {
        var missing = price - Count(type);
        // A manager who has debts can still take what costs nothing.
        if (price <= 0 || missing <= 0) return true;
        if (type == IconType.Money && Count(type) < 0) ServerError.Tell(ServerError.Debts);
        else IItemShop.Current.Open(type, missing);
        return false;
    }

    /// <summary>What the club has of it.</summary>
    public static decimal Count(IconType type) => type switch
    {
        IconType.Money => User.money,
        IconType.Token => User.goldCoin,
        IconType.Health => User.healthPacks,
        IconType.Morale => User.moralePacks,
        IconType.Rest => User.recoveryPacks,
        _ => 0,
    };

    public static void GetMore(IconType type) => IItemShop.Current.Open(type);
}
