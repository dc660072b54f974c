using Quendrix.Model.Account;
using Quendrix.Model.Players;
using Quendrix.Model.Rewards;
using Quendrix.Server.Actions;
using Quendrix.Server.Balance;
using Quendrix.Server.Finance;
using Quendrix.Server.World;

namespace Quendrix.Server.Players;

/// <summary>Who can be had, for what.</summary>
public sealed class TransferActions : Feature
{
    public TransferListReply GetTransferPlayer()
    {
        var offers = OpenMarket().Offers;
        return new TransferListReply([.. offers.Select(offer => offer.Player)], [.. offers.Select(offer => offer.Buyer).OfType<TransferPlayerData>()]);
    }

    /// <param name="isPremium">He is one of those that only this club is offered.</param>
    public PlayerViewReply GetTransferPlayerView(Guid playerID, bool isPremium)
    {
        var player = isPremium ? PremiumPool.Get(Work, Club).Players.Find(player => player.ID == playerID) : OpenMarket().Find(playerID)?.Player;
        Refusal.If(player == null, isPremium ? "error_premium_gone" : "already_purchased");
        return new PlayerViewReply(PlayerViewData.Make(player!, clubName: "", Balance.Squads.Quality(Club.ClubLevel), Now));
    }

    public PurchaseReply BuyTransferPlayer(Guid playerID)
    {
        var offer = OpenMarket().Find(playerID);
        Refusal.If(offer == null || offer.Buyer != null, "already_purchased");
        Signings.CheckRoom(Squad);
        Purse.Pay(Expense.TransferIn, new Goods { Cash = offer!.Player.MarketValue, Tokens = offer.Player.TokenPrice });
        offer.Sell(Club);
        Signings.Join(Squad, offer.Player, Club.ClubLevel);
        Work.Tell(new PlayerSigned(ClubId, offer.Player));
        return new PurchaseReply(Success: true) { CricketSquadData = Squad, ClubData = Club };
    }

    /// <summary>Once, for managers who have played the tutorial.</summary>
    public TutorialPurchaseReply BuyTutorialTransferPlayer()
    {
        Refusal.If(!Account.HasFan, "already_purchased");
        Signings.CheckRoom(Squad);
        Account.HasFan = false;
        var player = new Scout(Work.NewRandom(), Club.ClubLevel).FindFan();
        Signings.Join(Squad, player, Club.ClubLevel);
        Work.Tell(new PlayerSigned(ClubId, player));
        return new TutorialPurchaseReply(Success: true, player.ID) { CricketSquadData = Squad, ClubData = Club };
    }

    public SpecialTransferReply GetSpecialTransferPlayer() => new(PremiumPool.Get(Work, Club));

    /// <param name="refreshByToken">Else for a video.</param>
    public SpecialTransferReply RegenerateSpecialTransferPlayer(bool refreshByToken)
    {
        var pool = PremiumPool.Get(Work, Club);
        if (refreshByToken)
            Purse.Pay(Expense.TransferIn, new Goods { Tokens = Transfers.PremiumPool.GetRefreshRateCost(pool.ResetCount++) });
        else
        {
            Refusal.If(++Work.GetOrAdd<PremiumVideos>(ClubId).Watched > Transfers.PremiumVideos, "error_premium_videos");
            TakeVideoOfDay();
        }
        PremiumPool.Renew(Work, pool, Club);
        return GetSpecialTransferPlayer();
    }

    public PremiumPurchaseReply BuySpecialTransferPlayer(Guid playerID)
    {
        CheckSeason();
        // Tokens don't pay his wages.
        Refusal.If(User.money < 0, "error_debts");
        Signings.CheckRoom(Squad);
        var pool = PremiumPool.Get(Work, Club);
        var bought = pool.BoughtCount;
        var player = PremiumPool.Take(Work, pool, Club, playerID);
        Purse.Pay(Expense.TransferIn, new Goods { Tokens = player.GetPlayerSpecialTokenPrice(bought, Transfers.PremiumPool.PriceIncreasePerReset) });
        Signings.Bind(player, Now);
        Signings.Join(Squad, player, Club.ClubLevel);
        Work.Tell(new PlayerSigned(ClubId, player));
        return new PremiumPurchaseReply(Success: true, pool) { CricketSquadData = Squad, ClubData = Club };
    }

    private TransferMarket OpenMarket()
    {
        CheckSeason();
        return TransferMarket.Open(Work, Work.Look<League>(Club.LeagueID));
    }

    /// <summary>Between seasons nobody changes clubs.</summary>
    private void CheckSeason() =>
        Refusal.If(!Club.Competitives.ContainsKey(CompetitiveType.League) || !Work.Look<League>(Club.LeagueID).IsRunning(Now), "preseason_text_transfers");
}
