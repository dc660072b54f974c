using Quendrix.Model.Rewards;
using Quendrix.Model.Shops;
using Quendrix.Model.Wire;
using Quendrix.Server.Actions;
using Quendrix.Server.Finance;

namespace Quendrix.Server.Shops;

/// <summary>Sells the special packs, for tokens.</summary>
public sealed class SpecialPackActions : Feature
{
    public ServerReply BuySpecialPack(string packID)
    {
        var pack = SpecialPacks.FindOffered(Work, Account, packID) ?? throw new Refusal("error_not_on_sale");
        Purse.Pay(Expense.Shop, new Goods { Tokens = (int)pack.Price });
        Purse.Receive(pack.Price > 0 ? Income.Shop : Income.Gift, pack.GetGoods());
        User.SpecialOfferBought[pack.ID] = User.SpecialOfferBought.GetValueOrDefault(pack.ID) + 1;
        return new ServerReply { UserData = User };
    }
}
