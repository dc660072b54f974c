using Quendrix.Model.Account;
using Quendrix.Model.Finance;
using Quendrix.Model.Ground;
using Quendrix.Model.Wire;
using Quendrix.Server.Actions;
using Quendrix.Server.Live;

namespace Quendrix.Server.Finance;

/// <summary>The club's book, and what it asks of fans and promises to players.</summary>
public sealed class FinanceActions : Feature
{
    /// <summary>The part of the most that a building can bring for which nobody would change his prices.</summary>
    private const decimal WorthNoOtherPrice = 0.75m;

    private static readonly FacilityType[] earners =
        [FacilityType.Stadium, FacilityType.ParkingLot, FacilityType.Broadcasting, FacilityType.ClubUtilities];

    private static readonly int[] prices = [.. Enumerable.Range(0, MatchPrices.HighestTicket + 1)];

    private int TicketPrice => Club.TicketPrice[CompetitiveType.League];

    public FinancialRecordReply GetFinancialRecord()
    {
        var ledger = Ledger.Open(Work, Account);
        var record = FinancialRecord.Write(ledger.Since(Now), ledger.Since(User.LeagueStartTimeStamp), User.money);
        var gains = earners.Where(CanRise).ToDictionary(static building => building, ForecastGain);
        return new FinancialRecordReply(record, [.. prices.Select(Forecast)], gains.ToDictionary(static gain => gain.Key, static gain => gain.Value.Cash))
        {
            GainPrices = gains.Where(gain => gain.Value.Price != TicketPrice).ToDictionary(static gain => gain.Key, static gain => gain.Value.Price),
        };
    }

    public ServerReply SetTicketPriceWinBonus(Dictionary<CompetitiveType, int> ticketPrice, Dictionary<CompetitiveType, int> winBonus)
    {
        CheckSeasonRunning();
        Take(ticketPrice, Club.TicketPrice, MatchPrices.HighestTicket);
        Take(winBonus, Club.WinBonus, MatchPrices.HighestWinBonus);
        return new ServerReply { ClubData = Club };
    }

    private static void Take(Dictionary<CompetitiveType, int> wanted, Dictionary<CompetitiveType, int> current, int highest)
    {
        foreach (var (type, level) in wanted)
        {
            Refusal.If(!current.ContainsKey(type) || level < 0 || level > highest, "error_price_range");
            current[type] = level;
        }
    }

    private GateForecast Forecast(int price)
    {
        var gate = Gate.Open(Club, Squad.ClubFame, price);
        return new GateForecast(gate.Fans, gate.Tickets) { Wanted = gate.Wanted };
    }

    private bool CanRise(FacilityType building) => Club.Ground[building] < Balance.Ground.Config.GetMaxLevel(building);

    /// <summary>
    /// What the next match would really pay more. Where the building makes no difference at today's price, as new seats that nobody can
    /// afford, it is that of the best prices with and without it.
    /// </summary>
    private (decimal Cash, int Price) ForecastGain(FacilityType building)
    {
        var gain = Earn(TicketPrice, building) - Earn(TicketPrice, FacilityType.None);
        var bestPrice = prices.MaxBy(price => Earn(price, building));
        var bestGain = Earn(bestPrice, building) - prices.Max(price => Earn(price, FacilityType.None));
        return gain >= bestGain * WorthNoOtherPrice ? (gain, TicketPrice) : (bestGain, bestPrice);

        decimal Earn(int price, FacilityType raised) => Gate.Open(Club, Squad.ClubFame, price, raised).Tickets;
    }
}
