using Quendrix.Game.Club.Items;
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

    public static void Open(Guid gift, ClubItemData item) =>
        NetworkController.Instance.ClaimGiftItem(gift).WithLoader().Then(_ => Collection.Of(item).Celebrate(item, isGift: true));
}
