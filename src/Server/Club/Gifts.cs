using Quendrix.Model.Account;
using Quendrix.Model.Club;
using Quendrix.Server.Data;
using Quendrix.Server.Events;
using Quendrix.Server.Squad;

namespace Quendrix.Server.Club;

/// <summary>Emblems and jerseys that wait in a club's inventory until the manager opens them. Fame brings some.</summary>
internal sealed class Gifts : IHearsOf<FameGrown>
{
    public void Hear(Work work, FameGrown fame)
    {
        foreach (var jersey in IdentityCatalogue.Jerseys.Where(IsReached)) Give(work, fame.Club, jersey);
        foreach (var emblem in IdentityCatalogue.Emblems.Where(IsReached)) Give(work, fame.Club, emblem);

        bool IsReached(ClubItemData item) => item.FameToUnlock > fame.Before && item.FameToUnlock <= fame.Fame;
    }

    public static void Give(Work work, Guid club, ClubJerseyData jersey) =>
        Give(work, club, work.Get<ClubData>(club).GiftItem.JerseyGift, new ClubJerseyData(jersey));

    public static void Give(Work work, Guid club, ClubEmblemData emblem) =>
        Give(work, club, work.Get<ClubData>(club).GiftItem.EmblemGift, new ClubEmblemData(emblem));

    private static void Give<T>(Work work, Guid club, Dictionary<Guid, T> gifts, T item) where T : ClubItemData
    {
        item.Owned = 1;
        gifts.Add(Guid.NewGuid(), item);
        work.Tell(new CabinetFilled(club));
    }
}
