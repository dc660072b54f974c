using System.Globalization;
using Quendrix.Model.Account;
using Quendrix.Model.Finance;
using Quendrix.Model.Rewards;
using Quendrix.Model.Shops;
using Quendrix.Model.Wire;
using Quendrix.Server.Account;
using Quendrix.Server.Data;

namespace Quendrix.Server.Shops;

/// <summary>
/// The special packs as one manager is offered them: his starter pack runs from the day he came, and cash grows with his league. Those
/// of events come back, so their ids say for which time they are.
/// </summary>
internal sealed class SpecialPacks : ILoginStep
{
    private static readonly PackSchedule Schedule = new();

    public int Order => 80;

    public void Greet(Work work, ManagerAccount manager, LoginReply reply) => reply.SpecialPacks = MakeAll(work, manager);

    /// <summary>Null: it isn't on offer, or he has had it as often as he may.</summary>
    public static SpecialPack? FindOffered(Work work, ManagerAccount manager, string id)
    {
        var offers = new SpecialPackOffers(MakeAll(work, manager));
        if (PackCampaign.Find(ReadSchedule(work), work.Now, out _) is { } campaign) offers.Begin(campaign);
        return offers.SpecialPacks.Values.FirstOrDefault(pack => pack.ID == id && pack.IsOffered(manager.User, work.Now));
    }

    private static Dictionary<SpecialPackType, List<SpecialPack>> MakeAll(Work work, ManagerAccount manager)
    {
        var packs = Balance.Shops.MakeSpecialPacks(
            manager.User.JoinDate, Balance.Money.BaseMoneyPerLeagueLevel.GetBaseMoneyByLevel(work.Look<ClubData>(manager.ClubId).ClubLevel));
        var campaigns = PackCampaign.Read(ReadSchedule(work), out _).FindAll(campaign => work.Now < campaign.End);
        foreach (var pack in packs[SpecialPackType.EventPack])
            if (campaigns.Find(campaign => campaign.IsFor(pack)) is { } next) pack.ID += next.Start.ToString("-yyyy-MM-dd", CultureInfo.InvariantCulture);
        return packs;
    }

    private static string ReadSchedule(Work work) => Schedule.Read(work.Options.Folder, work.Now);
}
