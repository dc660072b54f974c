using Quendrix.Model.Account;
using Quendrix.Model.Players;
using Quendrix.Server.Actions;
using Quendrix.Server.Data;

namespace Quendrix.Bench.Seasons;

/// <summary>
/// Counts every coin and every percent: the best ticket price, no more players than he needs, young ones with the most ability
/// for their price.
/// </summary>
internal sealed class CarefulManager(ActionTable server, Store store, string name) : SensibleManager(server, store, name)
{
    protected override decimal Reserve => 8 * Squad.Players.Sum(static player => player.Wage);

    protected override int Trainings => 4;

    protected override int CupMatches => 5;

    protected override void Work(int day)
    {
        if (day == 0)
            Ask("SetTicketPriceWinBonus", new { clubID = Club.ID, TicketPrice = Price(18 + 5 * Club.ClubLevel), WinBonus = Price(0) });
        if (day % 7 == 1) SellSurplus();
        base.Work(day);
    }

    protected override int DaysBetweenStars => 3;

    protected override void Buy()
    {
        if (Ask("GetTransferPlayer")?.ToObject<TransferListReply>() is not { } market) return;
        var (money, tokens, weakest) = (User.money - Reserve, User.goldCoin, Squad.LineUpPlayers.Min(static player => player.CA));
        var wanted = market.TransferPlayers.Where(player => player.MarketValue < money && player.TokenPrice <= tokens && player.CA > 1.02f * weakest
            && player.Age < 28)
            .MaxBy(player => (player.CA - weakest) / (double)player.MarketValue);
        if (wanted == null) return;
        Ask("BuyTransferPlayer", new { PlayerID = wanted.ID });
    }

    /// <summary>Whoever isn't needed costs wages.</summary>
    private void SellSurplus()
    {
        foreach (var player in Squad.Players.OrderByDescending(static player => player.CA).Skip(17))
            Ask("SellPlayer", new { SquadID = Squad.ID, PlayerID = player.ID });
    }

    private static Dictionary<CompetitiveType, int> Price(int value) => new()
    {
        [CompetitiveType.League] = value, [CompetitiveType.ChampionLeague] = value, [CompetitiveType.Friendly] = value,
    };
}
