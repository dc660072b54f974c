using Quendrix.Model.Account;
using Quendrix.Model.Club;
using Quendrix.Server.Data;

namespace Quendrix.Server.Club;

/// <summary>The best clubs of the world have an emblem and a jersey that nobody else may wear.</summary>
internal static class TopHundred
{
    private const int Places = 100;

    /// <summary>Gives them to a club that has come among the hundred, and takes them from one that has left.</summary>
    public static void Settle(Work work, ClubData club)
    {
        var (isIn, gifts) = (club.WorldRanking is > 0 and <= Places, club.GiftItem);
        club.ActiveEmblemID = Settle(isIn, IdentityCatalogue.EmblemOfHundred, club.Emblems, gifts.EmblemGift, club.ActiveEmblemID,
            emblem => Gifts.Give(work, club.ID, emblem));
        club.ActiveJersey = Settle(isIn, IdentityCatalogue.JerseyOfHundred, club.Jerseys, gifts.JerseyGift, club.ActiveJersey,
            jersey => Gifts.Give(work, club.ID, jersey));
    }

    /// <returns>What the club wears from now on. A club that has nothing else keeps it.</returns>
    private static string Settle<T>(bool isIn, T item, Dictionary<string, T> owned, Dictionary<Guid, T> gifts, string worn, Action<T> give)
        where T : ClubItemData
    {
        var waiting = gifts.Where(gift => gift.Value.ID == item.ID).ToList();
        if (isIn && waiting.Count == 0 && !owned.ContainsKey(item.ID)) give(item);
        if (isIn || owned.Count == 1 && owned.ContainsKey(item.ID)) return worn;
        foreach (var gift in waiting) gifts.Remove(gift.Key);
        owned.Remove(item.ID);
        return worn == item.ID ? owned.Keys.First() : worn;
    }
}
