using Newtonsoft.Json;

namespace Quendrix.Model.Finance;

/// <summary>What came in and went out today and in this season, in thousands.</summary>
public sealed class FinancialData
{
    public decimal SponsorshipToday { get; set; }
    public decimal SponsorshipSeason { get; set; }
    public decimal InvestmentToday { get; set; }
    public decimal InvestmentSeason { get; set; }
    public decimal TicketSaleToday { get; set; }
    public decimal TicketSaleSeason { get; set; }
    public decimal CompetitivePrizeToday { get; set; }
    public decimal CompetitivePrizeSeason { get; set; }
    public decimal TransferOutToday { get; set; }
    public decimal TransferOutSeason { get; set; }
    public decimal TraningRewardToday { get; set; }
    public decimal TraningRewardSeason { get; set; }
    public decimal ManagerLevelToday { get; set; }
    public decimal ManagerLevelSeason { get; set; }

    public decimal PlayerWageToday { get; set; }
    public decimal PlayerWageSeason { get; set; }
    public decimal ContractFeeToday { get; set; }
    public decimal ContractFeeSeason { get; set; }
    public decimal TransferInToday { get; set; }
    public decimal TransferInSeason { get; set; }
    public decimal WinBonusToday { get; set; }
    public decimal WinBonusSeason { get; set; }
    public decimal GroundToday { get; set; }
    public decimal GroundInSeason { get; set; }
    public decimal AgencyFeesToday { get; set; }
    public decimal AgencyFeesSeason { get; set; }
    public decimal AllianceDonationToday { get; set; }
    public decimal AllianceDonationSeason { get; set; }
    public decimal AllianceItemGivenToday { get; set; }
    public decimal AllianceItemGivenSeason { get; set; }

    public decimal TodaySummary { get; set; }
    public decimal SeasonSummary { get; set; }
    public decimal CurrentBalance { get; set; }

    [JsonIgnore]
    public decimal TotalIncomeToday =>
        InvestmentToday + TicketSaleToday + CompetitivePrizeToday + TransferOutToday + SponsorshipToday + TraningRewardToday + ManagerLevelToday;

    [JsonIgnore]
    public decimal TotalIncomeSeason =>
        InvestmentSeason + TicketSaleSeason + CompetitivePrizeSeason + TransferOutSeason + SponsorshipSeason + TraningRewardSeason + ManagerLevelSeason;

    [JsonIgnore]
    public decimal TotalOutcomeToday =>
        PlayerWageToday + ContractFeeToday + TransferInToday + WinBonusToday + GroundToday + AgencyFeesToday + AllianceDonationToday + AllianceItemGivenToday;

    [JsonIgnore]
    public decimal TotalOutcomeSeason =>
        PlayerWageSeason + ContractFeeSeason + TransferInSeason + WinBonusSeason + GroundInSeason
        + AgencyFeesSeason + AllianceDonationSeason + AllianceItemGivenSeason;
}
