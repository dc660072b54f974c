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
    private static readonly FacilityType[] earners =
        [FacilityType.Stadium, FacilityType.ParkingLot, FacilityType.Broadcasting, FacilityType.ClubUtilities];

    public FinancialRecordReply GetFinancialRecord()
    {
        var ledger = Ledger.Open(Work, Account);
        var record = FinancialRecord.Write(ledger.Since(Now), ledger.Since(User.LeagueStartTimeStamp), User.money);
        return new FinancialRecordReply(record, [.. Enumerable.Range(0, MatchPrices.HighestTicket + 1).Select(Forecast)],
            earners.Where(CanRise).ToDictionary(static building => building, ForecastGain));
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

    /// <summary>At the best price with and without it: who has more seats can ask for less.</summary>
    private decimal ForecastGain(FacilityType building)
    {
        return FindBest(building) - FindBest(FacilityType.None);

        decimal FindBest(FacilityType raised) =>
            Enumerable.Range(0, MatchPrices.HighestTicket + 1).Max(price => Gate.Open(Club, Squad.ClubFame, price, raised).Tickets);
    }
}
