using Quendrix.Model.Players;
using Quendrix.Model.Rewards;
using Quendrix.Server.Actions;
using Quendrix.Server.Balance;
using Quendrix.Server.Finance;

namespace Quendrix.Server.Players;

/// <summary>The agency.</summary>
public sealed class PromotionActions : Feature
{
    /// <summary>The fame is theirs at once, and gone again when the manager calls it off.</summary>
    public PromotionReply RegisterPromoter(List<Guid> playerID)
    {
        Promotion.Settle(Club, Now);
        Refusal.If(Club.Promoter.Working, "error_promotion_runs");
        Refusal.If(playerID.Count == 0 || playerID.Distinct().Count() < playerID.Count, "Choose players, each once.");
        Refusal.If(playerID.Count > CountSlots(), "collect_club_fame");
        var players = Find(playerID);
        Refusal.If(players.Exists(player => player.PlayerFame >= Transfers.MostFame), "error_most_famous");

        foreach (var player in players) Purse.Pay(Expense.AgencyFee, GetPrice(player));
        Club.Promoter = new PromoterModel
        {
            Working = true,
            PromoterStartDate = Now,
            PromoterEndDate = Now.AddDays(PromoterTerms.Days),
            Players = players.ConvertAll(player => new PromoterPlayer { PlayerID = player.ID, OriginalFame = PromoterTerms.Fame }),
        };
        Praise(sign: 1);
        Work.Tell(new PlayersPromoted(ClubId, players.Count));
        return Tell();
    }

    /// <summary>Nothing is paid back.</summary>
    public PromotionReply UnRegisterPromoter()
    {
        Promotion.Settle(Club, Now);
        Refusal.If(!Club.Promoter.Working, "error_promotion_over");
        Praise(sign: -1);
        Club.Promoter = new PromoterModel();
        return Tell();
    }

    public PromotionReply GetPromoterData()
    {
        Promotion.Settle(Club, Now);
        return Tell();
    }

    public PromoterSlotsReply GetAvailableSlot() => new(CountSlots());

    public PromoterCostReply GetRegisterCost(List<Guid> players)
    {
        var prices = Find(players).ConvertAll(GetPrice);
        return new PromoterCostReply(prices.Sum(static price => price.Cash), prices.Sum(static price => price.Tokens));
    }

    private static Goods GetPrice(PlayerData player)
    {
        var price = Transfers.Promoters.Price[Balance.Squads.Fame.GetPlayerFameTitle(player.PlayerFame)!];
        return new Goods { Cash = price.MultiplyCashBy * player.PlayerFame, Tokens = price.Token };
    }

    private int CountSlots() => Transfers.Promoters.SlotAvailable.Values.Count(slot => Squad.ClubFame >= slot.Lower);

    private List<PlayerData> Find(List<Guid> players) => players.ConvertAll(id => Squad.GetPlayerData(id) ?? throw new Refusal("error_player_gone"));

    private void Praise(int sign)
    {
        foreach (var promoted in Club.Promoter.Players)
        {
            if (Squad.GetPlayerData(promoted.PlayerID) is not { } player) continue;
            player.PlayerFame += sign * promoted.OriginalFame;
            player.PlayerFameChanged += sign * promoted.OriginalFame;
            Transfers.SetPrices(player);
        }
        Balance.Squads.Rate(Squad, Club.ClubLevel);
    }

    private PromotionReply Tell() =>
        new PromotionReply(Club.Promoter) { ClubData = Club, CricketSquadData = Squad };
}
