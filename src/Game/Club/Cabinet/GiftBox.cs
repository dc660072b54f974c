using System.Globalization;
using Quendrix.Game.Club.Items;
using Quendrix.Game.Core;
using Quendrix.Game.Net;
using Quendrix.Model.Club;

namespace Quendrix.Game.Club.Cabinet;

/// <summary>Emblems and jerseys that wait to be opened.</summary>
internal static class GiftBox
{
    /// <summary>One entry for each that waits.</summary>
    public static IEnumerable<(Guid Gift, ClubItemData Item)> All =>
        Collection.Jerseys.Gifts.Concat(Collection.Emblems.Gifts).SelectMany(static gift => Enumerable.Repeat(gift, gift.Item.Owned));

    public static bool HasSome => All.Any();

    /// <summary>What the next step of the club's fame brings; nothing once it has brought everything.</summary>
    public static IEnumerable<ClubItemData> Next => Collection.Jerseys.Catalogue.Concat(Collection.Emblems.Catalogue)
        .Where(static item => item.FameToUnlock > Reached).GroupBy(static item => item.FameToUnlock).MinBy(static step => step.Key)
        ?? Enumerable.Empty<ClubItemData>();

    /// <summary>The fame for which gifts have come already.</summary>
    public static long Reached => UserManager.Instance.ClubData!.LastUnlockedFame;

    /// <summary>The club's now. It falls when famous players leave.</summary>
    public static long Fame => UserManager.Instance.SquadData.ClubFame;

    public static string Format(long fame) => fame.ToString("N0", CultureInfo.InvariantCulture);

    public static void Open(Guid gift, ClubItemData item) =>
        NetworkController.Instance.ClaimGiftItem(gift).WithLoader().Then(_ => Collection.Of(item).Celebrate(item, isGift: true));
}
