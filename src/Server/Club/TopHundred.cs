using Quendrix.Model.Account;
using Quendrix.Model.Club;
using Quendrix.Server.Data;

namespace Quendrix.Server.Club;

/// <summary>The best clubs of the world have an emblem and a jersey that nobody else may wear.</summary>
internal static class TopHundred
{
    private const int Places = 100;

    /// <summary>Gives them to a club that has come among the hundred, and takes them from one that has left. Whoever wears them then wears something else.</summary>
    public static void Settle(Work work, ClubData club)
    {
        var (isIn, emblem, jersey) = (club.WorldRanking is > 0 and <= Places, IdentityCatalogue.EmblemOfHundred, IdentityCatalogue.JerseyOfHundred);
        if (!Has(club.Emblems, club.GiftItem.EmblemGift, emblem.ID))
        {
            if (isIn) Gifts.Give(work, club.ID, emblem);
        }
        else if (!isIn)
        {
            Take(club.Emblems, club.GiftItem.EmblemGift, emblem.ID);
            if (club.ActiveEmblemID == emblem.ID) club.ActiveEmblemID = club.Emblems.Keys.First();
        }

        if (!Has(club.Jerseys, club.GiftItem.JerseyGift, jersey.ID))
        {
            if (isIn) Gifts.Give(work, club.ID, jersey);
        }
        else if (!isIn)
        {
            Take(club.Jerseys, club.GiftItem.JerseyGift, jersey.ID);
            if (club.ActiveJersey == jersey.ID) club.ActiveJersey = club.Jerseys.Keys.First();
        }
    }

    private static bool Has<T>(Dictionary<string, T> owned, Dictionary<Guid, T> gifts, string id) where T : ClubItemData =>
        owned.ContainsKey(id) || gifts.Values.Any(gift => gift.ID == id);

    private static void Take<T>(Dictionary<string, T> owned, Dictionary<Guid, T> gifts, string id) where T : ClubItemData
    {
        owned.Remove(id);
        foreach (var gift in gifts.Where(gift => gift.Value.ID == id).ToList()) gifts.Remove(gift.Key);
    }
}
