using Quendrix.Model.Players;
using Quendrix.Model.Squad;
using Quendrix.Server.Balance;
using Quendrix.Server.Data;
using Quendrix.Server.World;

namespace Quendrix.Server.Players;

/// <summary>
/// The players for sale in one league. Each leaves when his time is over, and others come. A player who has found a club stays in sight until then.
/// </summary>
[Kind("TransferMarket")]
public sealed class TransferMarket
{
    public List<Offer> Offers { get; set; } = [];

    /// <summary>As it is now: lets happen what has been due since somebody last looked.</summary>
    internal static TransferMarket Open(Work work, League league)
    {
        var market = work.GetOrAdd<TransferMarket>(league.ID);
        foreach (var offer in market.Offers.FindAll(offer => offer.Buyer == null && offer.RivalComes <= work.Now))
            Rivals.Sign(work, league, offer);
        market.Offers.RemoveAll(offer => offer.Until <= work.Now);
        if (market.Offers.Count < Transfers.Offers) market.Fill(work, league.Level);
        return market;
    }

    internal Offer? Find(Guid player) => Offers.Find(offer => offer.Player.ID == player);

    /// <summary>Somebody whom a club has let go. He begins anew.</summary>
    internal void Add(Work work, PlayerData player, int level)
    {
        var random = work.NewRandom();
        player = SquadData.Clone(player);
        player.ID = random.NextId();
        player.ContractDuration = random.Between(2, 4);
        (player.IsTrainingRole, player.IsTrainingSpeciality, player.PlayerFameChanged, player.NewContractUntil) = (false, false, 0, default);
        // Nobody signs a player who is about to retire.
        if (player.Age < player.RetireAge) Add(player, level, random, work.Now);
    }

    private void Fill(Work work, int level)
    {
        var random = work.NewRandom();
        var scout = new Scout(random, level);
        while (Offers.Count < Transfers.Offers)
            Add(Scout.FindUnlike([.. Offers.Select(static offer => offer.Player)], scout.Find), level, random, work.Now);
    }

    private void Add(PlayerData player, int level, Random random, DateTime now)
    {
        Transfers.SetPrices(player);
        player.TokenPrice = Transfers.GetTokenPrice(player, level);
        var days = random.Between(Transfers.ShortestOffer, Transfers.LongestOffer);
        Offers.Add(new Offer
        {
            Player = player,
            Until = now.AddDays(days),
            RivalComes = random.NextDouble() < Transfers.RivalChance ? now.AddDays(days * random.NextDouble()) : null,
        });
    }
}
