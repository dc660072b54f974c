using Quendrix.Model.Account;
using Quendrix.Model.Rewards;
using Quendrix.Server.Account;
using Quendrix.Server.Actions;
using Quendrix.Server.Data;

namespace Quendrix.Server.Finance;

/// <summary>
/// A manager's cash, tokens and packs. Nothing else changes them, so that the book is right and each reply tells what he has now:
/// <code>Purse.Pay(Expense.Ground, new Goods { Cash = price });</code>
/// </summary>
public sealed class Purse(Work work, ManagerAccount account)
{
    /// <summary>Matches are booked on the day on which they ended.</summary>
    public DateTime Time { get; init; } = work.Now;

    private UserData User => account.User;

    /// <summary>Refuses when there isn't enough of something. A manager who has debts can still spend his tokens.</summary>
    public void Pay(Expense category, Goods price)
    {
        Refusal.If(price.Cash > 0 && User.money < price.Cash, User.money < 0 ? "error_debts" : "error_cash");
        Refusal.If(price.Tokens > 0 && User.goldCoin < price.Tokens, "error_tokens");
        Refusal.If(Lacks(User.healthPacks, price.HealthPacks) || Lacks(User.moralePacks, price.MoralePacks)
            || Lacks(User.recoveryPacks, price.RestPacks) || Lacks(User.ConstructionPlanTicket, price.ConstructionPlans), "error_not_enough_packs");
        Charge(category, price);
    }

    /// <summary>Takes what has to be paid in any case, as wages. It may end in debts.</summary>
    public void Charge(Expense category, Goods price)
    {
        if (price.Cash != 0) Ledger.Open(work, account).Book(Time, category, price.Cash);
        Change(-price);
    }

    public void Receive(Income category, Goods goods)
    {
        if (goods.Cash != 0) Ledger.Open(work, account).Book(Time, category, goods.Cash);
        Change(goods);
        if (goods.Xp != 0) work.Tell(new ExperienceGained(account.ClubId, goods.Xp));
        if (goods.Fund != 0) work.Tell(new FundGained(account.ClubId, goods.Fund));
    }

    private static bool Lacks(int has, int needs) => needs > 0 && has < needs;

    private void Change(Goods goods)
    {
        User.Add(goods);
        account.HasNewItems = true;
    }
}
