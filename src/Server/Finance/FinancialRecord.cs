using Quendrix.Model.Finance;

namespace Quendrix.Server.Finance;

/// <summary>The club's book as its manager reads it. Each category has a place there, so that the sums are those of the book.</summary>
internal static class FinancialRecord
{
    public static FinancialData Write(LedgerPage today, LedgerPage season, decimal balance) => new()
    {
        SponsorshipToday = today.Of(Income.Sponsorship),
        SponsorshipSeason = season.Of(Income.Sponsorship),
        InvestmentToday = Invested(today),
        InvestmentSeason = Invested(season),
        TicketSaleToday = today.Of(Income.TicketSale),
        TicketSaleSeason = season.Of(Income.TicketSale),
        CompetitivePrizeToday = today.Of(Income.CompetitivePrize),
        CompetitivePrizeSeason = season.Of(Income.CompetitivePrize),
        TransferOutToday = today.Of(Income.TransferOut),
        TransferOutSeason = season.Of(Income.TransferOut),
        TraningRewardToday = today.Of(Income.TrainingReward),
        TraningRewardSeason = season.Of(Income.TrainingReward),
        ManagerLevelToday = today.Of(Income.ManagerLevel),
        ManagerLevelSeason = season.Of(Income.ManagerLevel),

        PlayerWageToday = today.Of(Expense.PlayerWage),
        PlayerWageSeason = season.Of(Expense.PlayerWage),
        ContractFeeToday = today.Of(Expense.ContractFee),
        ContractFeeSeason = season.Of(Expense.ContractFee),
        TransferInToday = today.Of(Expense.TransferIn),
        TransferInSeason = season.Of(Expense.TransferIn),
        WinBonusToday = today.Of(Expense.WinBonus),
        WinBonusSeason = season.Of(Expense.WinBonus),
        GroundToday = today.Of(Expense.Ground),
        GroundInSeason = season.Of(Expense.Ground),
        AgencyFeesToday = Fees(today),
        AgencyFeesSeason = Fees(season),
        AllianceDonationToday = today.Of(Expense.AllianceDonation),
        AllianceDonationSeason = season.Of(Expense.AllianceDonation),
        AllianceItemGivenToday = today.Of(Expense.AllianceItemGiven),
        AllianceItemGivenSeason = season.Of(Expense.AllianceItemGiven),

        TodaySummary = Earned(today),
        SeasonSummary = Earned(season),
        CurrentBalance = balance,
    };

    /// <summary>What the club began with was earned by nobody.</summary>
    private static decimal Earned(LedgerPage page) => page.Balance - page.Of(Income.Start);

    /// <summary>Whatever comes from outside the club's own business.</summary>
    private static decimal Invested(LedgerPage page) => page.In.Where(static entry => entry.Key is not (Income.Start or Income.Sponsorship or Income.TicketSale
        or Income.CompetitivePrize or Income.TransferOut or Income.TrainingReward or Income.ManagerLevel)).Sum(static entry => entry.Value);

    /// <summary>Agents, and all else that somebody does for the club.</summary>
    private static decimal Fees(LedgerPage page) => page.Out.Where(static entry => entry.Key is not (Expense.PlayerWage or Expense.ContractFee
        or Expense.TransferIn or Expense.WinBonus or Expense.Ground or Expense.AllianceDonation or Expense.AllianceItemGiven)).Sum(static entry => entry.Value);
}
