using Quendrix.Model.Account;
using Quendrix.Server.Actions;

namespace Quendrix.Server.Players;

internal static class Purse
{
    /// <summary>Takes what something costs, or refuses when there isn't enough.</summary>
    public static void Pay(this UserData manager, decimal cash = 0, int tokens = 0)
    {
        Refusal.If(manager.money < cash, "error_cash");
        Refusal.If(manager.goldCoin < tokens, "error_tokens");
        manager.money -= cash;
        manager.goldCoin -= tokens;
    }
}
