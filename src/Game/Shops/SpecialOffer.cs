using Quendrix.Game.Core;
using Quendrix.Model.Account;
using Quendrix.Model.Rewards;
using Quendrix.Model.Shops;

namespace Quendrix.Game.Shops;

/// <summary>A special pack that the manager can have now.</summary>
internal sealed record SpecialOffer(SpecialPack Pack, SpecialPackAsset Asset)
{
    private static UserData User => UserManager.Instance.UserData!;

    /// <summary>In tokens; zero for a present.</summary>
    public int Price => (int)Pack.Price;

    public int Available => Pack.GetAvailablePackNum(User);

    /// <summary>What the same things cost otherwise.</summary>
    public int OrdinaryPrice => Pack.GetOrdinaryPrice(DataManager.Instance.InAppItemSettings, DataManager.Instance.OwnBaseMoney);

    /// <summary>How much cheaper it is, in percent.</summary>
    public int PercentOff => Price > 0 && OrdinaryPrice > Price ? 100 - 100 * Price / OrdinaryPrice : 0;

    /// <summary>The starter pack first, then the pack of the event. One without anything in it only wishes well.</summary>
    public static List<SpecialOffer> FindAll(bool withEmpty = false) =>
    [
        .. from offered in DataManager.Instance.SpecialPackOffers.SpecialPacks
           orderby offered.Key
           let asset = SpecialPackAsset.Find(offered.Value)
           where asset is not null && (withEmpty || offered.Value.PackItem.Count > 0) && offered.Value.IsOffered(User, DataManager.Instance.ServerTime)
           select new SpecialOffer(offered.Value, asset),
    ];
}
